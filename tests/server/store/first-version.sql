-- A file of version 1 as the server wrote it before files had a version. Its player has the token
-- 6001d45c-bd0b-4d9d-9756-bb144f5462ee.
PRAGMA foreign_keys=OFF;
BEGIN TRANSACTION;
CREATE TABLE requests (
    player TEXT REFERENCES players ON DELETE CASCADE,
    id TEXT,
    PRIMARY KEY (player, id));
CREATE TABLE players (id TEXT PRIMARY KEY, created TEXT, last_login TEXT);
INSERT INTO players VALUES('c1e35b20-d0d6-4ee0-b336-13f46b6cf5fb','2026-12-26T20:55:17.0026758Z','2026-12-26T20:55:17.7369329Z');
CREATE TABLE tokens (
    age_order INTEGER PRIMARY KEY,
    digest TEXT UNIQUE,
    player TEXT REFERENCES players ON DELETE CASCADE);
INSERT INTO tokens VALUES(2,'8ba4e60b674daa0b420f68b58d3e52ca882036a3','c1e35b20-d0d6-4ee0-b336-13f46b6cf5fb');
CREATE TABLE unused_tokens (digest TEXT PRIMARY KEY REFERENCES tokens (digest) ON DELETE CASCADE);
CREATE TABLE links (
    player TEXT REFERENCES players ON DELETE CASCADE,
    network INTEGER,
    account TEXT,
    PRIMARY KEY (player, network),
    UNIQUE (network, account));
CREATE TABLE consents (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, digest TEXT);
CREATE TABLE events (
      player TEXT REFERENCES players ON DELETE CASCADE,
      name TEXT,
      date TEXT,
      parameters TEXT);
CREATE TABLE badges (
    player TEXT REFERENCES players ON DELETE CASCADE,
    badge TEXT,
    name TEXT,
    description TEXT,
    picture TEXT,
    won TEXT,
    PRIMARY KEY (player, badge));
CREATE TABLE wallets (
    player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    coins INTEGER CHECK (coins >= 0));
INSERT INTO wallets VALUES('c1e35b20-d0d6-4ee0-b336-13f46b6cf5fb',4321);
CREATE TABLE receivables (
    player TEXT REFERENCES players ON DELETE CASCADE,
    id TEXT,
    coins INTEGER,
    source INTEGER,
    PRIMARY KEY (player, id));
CREATE TABLE coin_offers (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, coins INTEGER);
CREATE TABLE free_grants (player TEXT REFERENCES players ON DELETE CASCADE, day INTEGER);
CREATE TABLE test_groups (
    player TEXT REFERENCES players ON DELETE CASCADE,
    test TEXT,
    number INTEGER,
    PRIMARY KEY (player, test));
CREATE TABLE tutorials (
    player TEXT REFERENCES players ON DELETE CASCADE,
    tutorial INTEGER,
    PRIMARY KEY (player, tutorial));
CREATE TABLE feedback (
    player TEXT REFERENCES players ON DELETE CASCADE,
    text TEXT,
    sent TEXT,
    PRIMARY KEY (player, text));
CREATE TABLE flames (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, streak TEXT);
INSERT INTO flames VALUES('c1e35b20-d0d6-4ee0-b336-13f46b6cf5fb','{"Run":7,"BestRun":9,"LastPlayed":739975,"Strength":3,"StrengthBefore":3,"NewRecord":false,"RecoveryDeclined":false}');
CREATE TABLE experience (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, xp INTEGER);
CREATE TABLE xp_offers (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, xp INTEGER);
CREATE TABLE missions (
    player TEXT REFERENCES players ON DELETE CASCADE,
    mission TEXT,
    amount INTEGER,
    claimed INTEGER DEFAULT 0,
    changed INTEGER DEFAULT TRUE,
    in_last_claim INTEGER DEFAULT FALSE,
    PRIMARY KEY (player, mission));
CREATE TABLE seasons (
    player TEXT REFERENCES players ON DELETE CASCADE,
    season TEXT,
    year INTEGER,
    ends TEXT,
    xp INTEGER,
    previous_xp INTEGER,
    PRIMARY KEY (player, season, year));
INSERT INTO seasons VALUES('c1e35b20-d0d6-4ee0-b336-13f46b6cf5fb','december',2026,'2027-01-01T00:00:00Z',0,0);
CREATE TABLE play_tests (
    player TEXT REFERENCES players ON DELETE CASCADE,
    iteration INTEGER,
    puzzles INTEGER DEFAULT 0,
    liked INTEGER,
    feedback TEXT,
    PRIMARY KEY (player, iteration));
CREATE TABLE prizes (
    player TEXT REFERENCES players ON DELETE CASCADE,
    id TEXT,
    type INTEGER,
    occasion INTEGER,
    coins INTEGER,
    xp INTEGER,
    claimed INTEGER,
    PRIMARY KEY (player, type, occasion));
CREATE TABLE redeemed_codes (
    player TEXT REFERENCES players ON DELETE CASCADE,
    season TEXT,
    code TEXT,
    request TEXT,
    PRIMARY KEY (player, season));
CREATE TABLE puzzles (
    id TEXT PRIMARY KEY,
    signature TEXT,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    language TEXT,
    model TEXT,
    UNIQUE (game, mode, number, language));
CREATE TABLE starts (
    player TEXT REFERENCES players ON DELETE CASCADE,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    PRIMARY KEY (player, game, mode, number));
INSERT INTO starts VALUES('c1e35b20-d0d6-4ee0-b336-13f46b6cf5fb',8,1,739000);
CREATE TABLE plays (
    player TEXT REFERENCES players ON DELETE CASCADE,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    puzzle TEXT REFERENCES puzzles,
    won INTEGER,
    elapsed INTEGER,
    xp INTEGER,
    play TEXT,
    PRIMARY KEY (player, game, mode, number));
CREATE TABLE statistics (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, games TEXT);
CREATE TABLE reports (
    player TEXT REFERENCES players ON DELETE CASCADE,
    puzzle TEXT,
    feedback TEXT,
    game INTEGER,
    mode INTEGER,
    puzzle_date TEXT,
    player_data TEXT,
    received TEXT,
    PRIMARY KEY (player, puzzle, feedback));
CREATE TABLE profiles (
    player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    code TEXT UNIQUE,
    name TEXT,
    lower_name TEXT,
    avatar INTEGER,
    avatar_chosen INTEGER DEFAULT FALSE,
    language TEXT DEFAULT '',
    country TEXT DEFAULT '');
CREATE TABLE bought_avatars (
    player TEXT REFERENCES players ON DELETE CASCADE,
    avatar INTEGER,
    PRIMARY KEY (player, avatar));
CREATE TABLE follows (
    follower TEXT REFERENCES profiles ON DELETE CASCADE,
    followee TEXT REFERENCES profiles ON DELETE CASCADE,
    PRIMARY KEY (follower, followee));
CREATE TABLE invites (
    guest TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    host TEXT REFERENCES profiles ON DELETE SET NULL,
    redeemed TEXT);
CREATE TABLE posts (
    age_order INTEGER PRIMARY KEY,
    id TEXT UNIQUE,
    author TEXT REFERENCES profiles ON DELETE CASCADE,
    type INTEGER,
    text TEXT,
    picture TEXT,
    created TEXT,
    day INTEGER);
CREATE TABLE likes (
    post TEXT REFERENCES posts (id) ON DELETE CASCADE,
    player TEXT REFERENCES players ON DELETE CASCADE,
    PRIMARY KEY (post, player));
CREATE TABLE piggy_banks (
    player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    coins INTEGER);
CREATE TABLE survey_answers (
    player TEXT REFERENCES players ON DELETE CASCADE,
    question TEXT,
    answer TEXT,
    PRIMARY KEY (player, question));
CREATE INDEX redeemed_codes_by_code ON redeemed_codes (code);
CREATE INDEX plays_by_slot ON plays (game, mode, number);
CREATE INDEX follows_by_followee ON follows (followee);
CREATE INDEX posts_by_author ON posts (author, day);
CREATE INDEX likes_by_player ON likes (player);
COMMIT;
