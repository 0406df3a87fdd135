/*
 * Holds the one list from which the TextKey enum, the array in AllTextKeys and the names in NameOf
 * are made. It is a macro so that the same words can serve as enumerators in one place and as text
 * in another. A key that is added, renamed or removed here therefore changes in all three at once.
 * Each entry must be a valid C++ identifier that occurs once, and the last one has neither a comma
 * nor a backslash after it. No comment can stand at the end of an inner line, because the
 * backslash must be its last character.
 */
#pragma once
#include "pelto/text/TextKey.h"

// The keys of the texts in the strings files, in the same order.
// clang-format off
#define PELTO_TEXT_KEYS                                                                                               \
  app_name, ok_label, cancel_label, close_label, debug, home_tab, stats_tab, shop_tab, stickers_tab_achievements,     \
  stickers_tab_collection, tab_feed, tab_profile, tab_friends,                                                        \
  settings_title, settings_session_general, settings_toggle_audio, settings_toggle_timer, settings_session_locale,    \
  settings_dark_theme, settings_high_contrast_theme, settings_session_contact, settings_button_email_us,              \
  settings_button_faq, settings_button_manage_data, settings_button_tos, settings_button_privacy,                     \
  settings_session_login, settings_button_facebook, settings_button_google_play, settings_button_apple,               \
  settings_button_disconnect, settings_toggle_puzzle_banner, settings_notifications, settings_button_rate_us,         \
  settings_toggle_vibration,                                                                                          \
  dropdown_settings_tutorial, dropdown_settings_more_settings, dropdown_back_home, dropdown_back_give_up,             \
  settings_sign_in_title_save_progress, settings_sign_in_title_progress_saved,                                        \
  settings_sign_in_button_progress_saved, settings_sign_in_button_google, settings_sign_in_button_google_sign_out,    \
  settings_sign_in_button_google_play, settings_sign_in_button_apple, settings_sign_in_button_facebook,               \
  settings_sign_out_button_facebook, settings_sign_in_toast, settings_sign_in_description_google_play_only,           \
  settings_sign_in_description_apple_only, settings_sign_in_description_google_only,                                  \
  settings_sign_in_description_google_play_and_google, settings_sign_in_description_apple_and_google,                 \
  sign_in_sheet_title, sign_in_sheet_text, sign_in_sheet_hint, sign_in_sheet_button,                                  \
  email_subject_contact_us, email_subject_contact_us_error_alert, email_subject_help, email_input_hint,               \
  email_do_not_delete_below, email_do_not_delete_above, nothing_opens_title, nothing_opens_text, nothing_opens_button,\
  language_selection_title, language_selection_proceed_button, language_prompt_message, language_prompt_warning,      \
  language_prompt_proceed_button,                                                                                     \
  country_selection_title, country_selection_proceed_button, undefined,                                               \
  consent_modal_title, consent_modal_text, consent_button_pp, consent_button_tos, consent_text_agreement,             \
  ios_attracking_native_modal_desc,                                                                                   \
  idfa_modal_title, idfa_modal_description, idfa_modal_relevant_ads, idfa_modal_keep_mirel_free,                      \
  idfa_modal_change_settings, idfa_modal_allow_button, idfa_modal_later_button, idfa_modal_description_modal_b,       \
  manage_data_title, manage_data_erase_data_button, manage_data_privacy_options_button,                               \
  erase_data_title, erase_data_button_proceed, erase_data_warning_subtitle, erase_data_warning_message,               \
  erase_data_warning_disclaimer, erase_data_final_warning_warning,                                                    \
  erased_data_title, erased_data_message, under_maintenance_title, under_maintenance_description,                     \
  force_update_title, force_update_description, force_update_button, number_abbreviations_thousand,                   \
  number_abbreviations_million, number_abbreviations_billion, time_abbreviation, expiration_abbreviation,             \
  minutes_abbreviation, hour_abbreviation, second_abbreviation, day_abbreviation, day_singular_abbreviation,          \
  day_plural_abbreviation, time_format,                                                                               \
  switch_account_title, switch_account_step01_body, switch_account_step02_body, switch_account_step02_warning,        \
  switch_account_step03_body, switch_account_not_now_button, switch_account_confirm_button,                           \
  switch_account_current_account_title, switch_account_current_account_created_date,                                  \
  switch_account_remote_account_title, switch_account_remote_account_created_date, switch_account_finish_body,        \
  switch_account_card_matches, switch_account_card_average_time,                                                      \
  network_error_button_retry, network_error_code_format, network_error_no_internet_title,                             \
  network_error_no_internet_message, network_error_server_error_title, network_error_server_error_message,            \
  network_error_slow_connection_title, network_error_slow_connection_message, network_error_button_contact_us,        \
  fatal_error_title, fatal_error_message,                                                                             \
  week_day_name_1, week_day_name_2, week_day_name_3, week_day_name_4, week_day_name_5, week_day_name_6,               \
  week_day_name_7,                                                                                                    \
  month_name_1, month_name_2, month_name_3, month_name_4, month_name_5, month_name_6, month_name_7, month_name_8,     \
  month_name_9, month_name_10, month_name_11, month_name_12,                                                          \
  select_modality_current_streak, select_modality_best_streak, select_modality_win_percent,                           \
  select_modality_total_played, select_modality_daily_button, select_modality_unlimited_button,                       \
  select_modality_new_challange, select_modality_resume_daily_button, select_modality_resume_unlimited_button,        \
  select_modality_complete_daily_button,                                                                              \
  unlimited_puzzles,                                                                                                  \
  daily_puzzles, daily_play_now, daily_in_progress, daily_complete, daily_play, daily_statistics,                     \
  daily_tutorial_title, daily_tutorial_modal_first_puzzle, daily_tutorial_modal_daily_goal,                           \
  daily_tutorial_confirm_button,                                                                                      \
  game_mode_crossword_title, game_mode_crossword_subtitle, game_mode_crossword_traditional,                           \
  game_mode_crossword_mini_subtitle, game_mode_rungle_title, game_mode_password_title, game_mode_crossword_mini,      \
  game_mode_hashtag_title, game_mode_tangle_title, game_mode_search_title, game_mode_sudoku_title,                    \
  game_mode_permuto_title, game_mode_connected_title, game_mode_wordchain_title,                                      \
  quit_game_title, quit_game_desc,                                                                                    \
  share_game, share_copied_toast, share_sheet_text, share_sheet_hint, share_sheet_play, share_sheet_copy,             \
  share_sheet_open_already,                                                                                           \
  share_flame_one_day, share_flame, share_invite_friends_title, share_invite_friends_text,                            \
  share_badge_earned_title, share_badge_earned_text, share_game_win_streak, share_permuto_words_found,                \
  share_permuto_bonus_words, share_hashtag_remaining_moves, share_tangle_solved_text, share_crossword_cifra_text,     \
  share_search_today_topic, share_sudoku_play_text, share_connected_play_text, share_secret_word_play_text,           \
  share_cryptogram_play_text, share_consensus_play_text, share_wordchain_play_text,                                   \
  tutorial_start_step, tutorial_next_step, tutorial_end_step,                                                         \
  calendar_unlock_modal_title, calendar_unlock_modal_text, calendar_unlock_modal_button,                              \
  calendar_unlock_modal_button_3_5,                                                                                   \
  header_streak, header_unlimited, header_daily, password_give_up_button, password_give_up_modal_title,               \
  password_give_up_modal_body, puzzle_complete_congrats, puzzle_complete_lose, hashtag_completed,                     \
  puzzle_complete_total_played, puzzle_complete_win_percentage, puzzle_complete_current_streak,                       \
  puzzle_complete_best_streak, puzzle_complete_show_solution, puzzle_complete_hide_solution,                          \
  puzzle_complete_next_unlimited_button, puzzle_complete_home_button, puzzle_complete_share_button,                   \
  back_to_home_button,                                                                                                \
  puzzle_complete_movements, puzzle_complete_guesses, puzzle_complete_tangle_suggested_path,                          \
  puzzle_complete_tangle_your_path, puzzle_complete_best_time_label, puzzle_complete_completion_time_label,           \
  puzzle_complete_minutes_abbreviation, puzzle_complete_seconds_abbreviation,                                         \
  puzzle_complete_tangle_best_path_found, puzzle_complete_tangle_suggested_path_button,                               \
  puzzle_complete_tangle_suggested_path_v50, puzzle_complete_tangle_your_path_v50,                                    \
  shop_watch_ads_disclaimer, shop_free_tag,                                                                           \
  creator_code_title, creator_code_sub_title, creator_code_invalid, creator_code_button, creator_code_placeholder,    \
  creator_code_used, creator_code_limit_exceed, creator_code_expired, creator_code_valid,                             \
  shop_coins_title, shop_free_coins_couldown, shop_free_coins_button_text, shop_free_coins_toast,                     \
  iCloudKeychain_Text, modal_facebook_body, old_players_return_modal_title, old_players_return_modal_text,            \
  old_players_return_modal_button,                                                                                    \
  alerts_player_advanced_feedback_form_title, alerts_player_feedback_form_description,                                \
  alerts_player_feedback_form_player_button, alerts_player_feedback_form_player_no_ads,                               \
  alerts_player_feedback_form_dismiss_button, alerts_player_feedback_form_exclusive_badge,                            \
  crossword_tutorial_title, crossword_tutorial_step_0, crossword_tutorial_step_1, crossword_tutorial_step_2,          \
  crossword_tutorial_step_3, crossword_tutorial_step_4, crossword_tutorial_step_5, crossword_tutorial_step_6,         \
  mini_crossword_tutorial_title, mini_crossword_tutorial_step_0, mini_crossword_tutorial_step_1,                      \
  mini_crossword_tutorial_step_2, mini_crossword_tutorial_step_3, mini_crossword_tutorial_step_4,                     \
  mini_crossword_tutorial_step_5, mini_crossword_tutorial_step_6,                                                     \
  cifra_across_identifier, cifra_down_identifier,                                                                     \
  powerup_auto_check_label, powerup_reveal_letter_label, powerup_see_wrong_label, powerup_letter_bomb_label,          \
  almost_there_modal_title, almost_there_modal_text, almost_there_modal_button,                                       \
  rungle_tutorial_title, rungle_tutorial_step_0, rungle_tutorial_step_1, rungle_tutorial_step_2,                      \
  rungle_tutorial_step_3, rungle_tutorial_step_4, rungle_tutorial_step_5, rungle_skip_button, rungle_congrats,        \
  rungle_lose, rungle_correct, rungle_correct_2, rungle_correct_3, rungle_correct_4, rungle_wrong, rungle_wrong_2,    \
  rungle_wrong_3, rungle_tile_not_selected, rungle_puzzle_complete_seconds, rungle_won_sequence,                      \
  rungle_best_sequence, rungle_best_time, rungle_answers, rungle_no_coins,                                            \
  hashtag_tutorial_title, hashtag_tutorial_step_0, hashtag_tutorial_step_1, hashtag_tutorial_step_2,                  \
  hashtag_tutorial_step_3, hashtag_tutorial_step_4, hashtag_tutorial_step_5, hashtag_swap_remaining, hashtag_tip,     \
  hashtag_more_moves_title, hashtag_more_moves_body, hashtag_more_moves_button,                                       \
  rungle_more_moves_body, password_more_moves_body, hashtag_movement_left, hashtag_movement_distribution,             \
  tangle_tutorial_title, tangle_tutorial_step_0, tangle_tutorial_step_1, tangle_tutorial_step_2,                      \
  tangle_tutorial_step_3, tangle_tutorial_step_4, tangle_tutorial_step_5, tangle_tutorial_step_6,                     \
  tangle_tutorial_old_user_step_0, tangle_toast_not_word, tangle_toast_more_than_one_change,                          \
  tangle_toast_attempts_limit_exceeded, tangle_button_enter, tangle_button_reset, tangle_steps_best_track,            \
  tangle_powerup_modal_title, tangle_powerup_modal_button, tangle_powerup,                                            \
  password_tutorial_title, password_tutorial_step_0, password_tutorial_step_1, password_tutorial_step_2,              \
  password_tutorial_step_3, password_tutorial_step_4, password_tutorial_step_5, password_tutorial_step_6,             \
  password_toast, password_enter_button, password_tooltip,                                                            \
  search_tutorial_title, search_tutorial_step_0, search_tutorial_step_1, search_tutorial_step_2,                      \
  search_tutorial_step_3, search_tutorial_step_4, search_tutorial_step_5, search_power_up_button,                     \
  sudoku_tutorial_title, sudoku_tutorial_step_0, sudoku_tutorial_step_1, sudoku_tutorial_step_2,                      \
  sudoku_tutorial_step_3, sudoku_tutorial_step_4, sudoku_tutorial_step_5, sudoku_tutorial_step_6,                     \
  sudoku_tutorial_step_7, sudoku_tutorial_old_user_body,                                                              \
  tutorial_ready_to_play_button, tutorial_sudoku_mistakes_text,                                                       \
  sudoku_button_restart, sudoku_button_delete, sudoku_button_notes, sudoku_button_clue, sudoku_modal_restart_title,   \
  sudoku_modal_restart_body, sudoku_toast_incorrect, sudoku_toast_invalid, sudoku_mistakes,                           \
  sudoku_more_mistakes_title, sudoku_more_mistakes_body, sudoku_more_mistakes_button,                                 \
  sudoku_more_mistakes_free_button,                                                                                   \
  flame_tutorial_title, flame_tutorial_step_0, flame_tutorial_step_1, flame_tutorial_step_2, flame_tutorial_step_3,   \
  flame_tutorial_step_4, flame_tutorial_step_5, flame_status_title, flame_status_level, flame_days_burning,           \
  flame_best_sequence, flame_remaining_time, flame_share_button, flame_days_label, flame_update_modal_title_up_1,     \
  flame_update_modal_title_up_2, flame_update_modal_title_up_3, flame_update_modal_title_down_1,                      \
  flame_update_modal_title_down_2, flame_update_modal_title_down_3, flame_update_modal_title_streak_5,                \
  flame_update_modal_title_streak_10, flame_update_modal_title_streak_30, flame_update_modal_title_streak_100,        \
  flame_update_modal_title_streak_200, flame_update_modal_title_streak_300, flame_update_modal_title_streak_365,      \
  flame_update_modal_title_streak_500, flame_update_modal_title_stay_1, flame_update_modal_title_stay_2,              \
  flame_update_modal_title_stay_3, flame_update_modal_title_stay_4, flame_update_modal_subtitle_up_1,                 \
  flame_update_modal_subtitle_up_2, flame_update_modal_subtitle_up_3, flame_update_modal_subtitle_down_1,             \
  flame_update_modal_subtitle_down_2, flame_update_modal_subtitle_down_3, flame_update_modal_subtitle_streak_5,       \
  flame_update_modal_subtitle_streak_10, flame_update_modal_subtitle_streak_30,                                       \
  flame_update_modal_subtitle_streak_100, flame_update_modal_subtitle_streak_200,                                     \
  flame_update_modal_subtitle_streak_300, flame_update_modal_subtitle_streak_365,                                     \
  flame_update_modal_subtitle_streak_500, flame_update_modal_subtitle_stay_1, flame_update_modal_subtitle_stay_2,     \
  flame_update_modal_subtitle_stay_3, flame_update_modal_subtitle_stay_4, flame_update_modal_one_day,                 \
  flame_update_modal_days,                                                                                            \
  notifications_tutorial_title, notifications_tutorial_body, notifications_tutorial_element1,                         \
  notifications_tutorial_element2, notifications_tutorial_allow_button, notifications_tutorial_permission,            \
  notifications_tutorial_settings_body, notifications_tutorial_settings_image,                                        \
  notifications_tutorial_notifications_image, notifications_tutorial_ok_button,                                       \
  rate_us_title, rate_us_body, rate_us_ok_button, rate_us_no_button,                                                  \
  feedback_title, feedback_body, feedback_button,                                                                     \
  no_coins_modal_title, no_coins_modal_body_description, no_coins_modal_body_description_to_shopping,                 \
  no_coins_modal_body_value, no_coins_modal_buy_button_to_shopping, no_coins_modal_ad_button,                         \
  coins_earn_modal_title, coins_double_earn_modal_title, coins_earn_modal_description,                                \
  coins_double_earn_modal_description, coins_earn_modal_description_goal_complete,                                    \
  coins_earn_modal_description_daily_complete, coins_earn_modal_description_level_up,                                 \
  coins_earn_modal_description_claim_achievement, coins_earn_modal_description_claim_feed_full,                       \
  coins_earn_modal_description_claim_feed_half, coins_earn_modal_description_claim_friend_joined,                     \
  coins_earn_modal_value, coins_collect_button_label, coins_double_button_label, coins_old_user_modal_title,          \
  permuto_tutorial_title, permuto_tutorial_step_0, permuto_tutorial_step_1, permuto_tutorial_step_2,                  \
  permuto_tutorial_step_3, permuto_tutorial_step_4, permuto_tutorial_step_5,                                          \
  dev_permuto_tutorial_step_1, dev_permuto_tutorial_step_2, dev_permuto_tutorial_step_3,                              \
  dev_permuto_tutorial_step_4, dev_permuto_tutorial_step_5,                                                           \
  permuto_bonus_words_left, permuto_powerup_five_letters, permuto_powerup_reveal_letter,                              \
  permuto_powerup_reveal_tile, permuto_feedback_invalid_word, permuto_feedback_repeated_word,                         \
  permuto_feedback_reveal_tile, permuto_puzzle_complete_words_found,                                                  \
  push_notifications_day, push_notifications_days, push_notifications_victory, push_notifications_victories,          \
  push_notifications_straight_victory, push_notifications_straight_victories,                                         \
  level_abreviation, level_header, level_modal_title, level_modal_subtitle, level_modal_subtitle_olduser,             \
  level_modal_body, level_modal_button, level_name, level_xp_Needed, level_xp_name, level_xp_double,                  \
  stickers_onboarding_modal_title, stickers_onboarding_modal_body, stickers_onboarding_modal_button,                  \
  stickers_card_collect, stickers_card_completed, stickers_collection_collected, stickers_collect_overlay_button,     \
  sticker_tooltip_title, sticker_tooltip_subtitle, sticker_label_hidden, sticker_label_special,                       \
  sticker_label_common,                                                                                               \
  social_nickname_invalid, social_nickname_invalid_length_caracter, social_onboarding_first_access_title,             \
  social_onboarding_first_access_text, social_onboarding_first_access_name,                                           \
  social_onboarding_first_access_placeholder, social_onboarding_first_access_button,                                  \
  social_onboarding_new_first_access_title, social_onboarding_new_first_access_text,                                  \
  social_onboarding_new_first_access_name, social_onboarding_feed_title, social_onboarding_feed_text_1,               \
  social_onboarding_feed_text_2, social_onboarding_feed_button,                                                       \
  feed_tooltip_coins, feed_tooltip_collect, feed_post_levelup, feed_post_daily_goal, feed_post_daily_star,            \
  feed_post_complete_mission, feed_post_flame_streak, feed_post_won_badge, feed_post_promo_invite_friends,            \
  feed_post_promo_invite_friends_button,                                                                              \
  profile_followers, profile_following, profile_badges, profile_badges_amount, profile_general_stats,                 \
  profile_updated_tooltip, profile_followers_list, profile_following_list, profile_invite_friends_button,             \
  profile_edit_title, profile_edit_cancel, profile_edit_save, profile_edit_tooltip_verified, profile_friend_follow,   \
  profile_friend_following, profile_stats_best_streak, profile_onboarding_title, profile_onboarding_text_1,           \
  profile_onboarding_button,                                                                                          \
  friends_search_ID, friends_search_loading, friends_search_invalid, friends_search_not_found, friends_suggestions,   \
  friends_card_become_verified_title, friends_card_become_verified_text, friends_card_become_verified_button,         \
  friends_card_invite_friends_title, friends_card_invite_friends_text, friends_card_invite_friends_button,            \
  friends_card_facebook_title, friends_card_facebook_text, friends_card_facebook_button, friends_onboarding_title,    \
  friends_onboarding_text_1, friends_onboarding_text_2, friends_onboarding_button, friends_onboarding_button_invite,  \
  xp_earn_mission_tittle, xp_earn_mission_button, xp_overlay_puzzle_complete, xp_overlay_puzzle_complete_button,      \
  seasonal_achievement_days_duration, seasonal_achievement_hours_duration, seasonal_achievement_minutes_duration,     \
  seasonal_achievement_seconds_duration, seasonal_achievement_special_description,                                    \
  seasonal_achievement_common_description, seasonal_achievement_card_completed, seasonal_achievement_new_mission,     \
  seasonal_achievement_nag_title, seasonal_achievement_nag_description, seasonal_achievement_modal_title,             \
  seasonal_achievement_modal_description, seasonal_achievement_modal_tag, seasonal_achievement_modal_button,          \
  seasonal_achievement_modal_special_title, seasonal_achievement_modal_special_description,                           \
  seasonal_achievement_modal_special_tag, seasonal_achievement_modal_special_button, seasonal_achievement_complete,   \
  seasonal_achievement_special_complete, seasonal_achievement_push_title_new, seasonal_achievement_push_text_new,     \
  seasonal_achievement_push_title_over, seasonal_achievement_push_text_over,                                          \
  influencer_achievement_error_invalid_code, influencer_achievement_error_expired_code,                               \
  influencer_achievement_error_redeemed_code, influencer_achievement_special_code,                                    \
  influencer_achievement_redeem_text, influencer_achievement_redeem_button, influencer_achievement_redeem_sucessful,  \
  influencer_achievement_modal_text, influencer_achievement_modal_description,                                        \
  hidden_achievement_modal_text, hidden_achievement_card_title, hidden_achievement_card_text, xp_bonus_word,          \
  xp_shorter_path, xp_feed_friends,                                                                                   \
  avatar_coins_modal_title, avatar_coins_modal_text, avatar_coins_deny_button, avatar_coins_confirm_button,           \
  social_modal_title, social_modal_text, confirm_power_up, power_up_effect_hashtag, power_up_effect_tangle,           \
  power_up_effect_password, power_up_effect_search, power_up_effect_sudoku, power_up_effect_rungle_letter,            \
  power_up_effect_rungle_word, power_up_effect_connected, powerup_letter_bomb_5, powerup_letter_bomb_10,              \
  flame_recover_modal, flame_recover_confirm, flame_recover_confirm_ok_button, flame_recover_confirm_no_button,       \
  connected_tutorial_title, connected_tutorial_step_0, connected_tutorial_step_1, connected_tutorial_step_2,          \
  connected_tutorial_step_3, connected_tutorial_step_4, connected_tutorial_step_5, connected_tutorial_step_6,         \
  connected_button_deslect, connected_button_submit, connected_power_up_reveal_group,                                 \
  connected_power_up_reveal_connection, connected_mistakes, connected_group_gameplay,                                 \
  connected_toast_incorrect_guess, connected_toast_invalid_submit, connected_more_mistakes_title,                     \
  connected_more_mistakes_body, connected_more_mistakes_button, connected_more_mistakes_free_button,                  \
  tangle_pup_change_path_button, tangle_pup_reveal_next_button, feed_post_daily_crown,                                \
  coins_earn_modal_description_crown_complete, toast_hard_mode_lock,                                                  \
  modal_play_game_mode_text, modal_play_game_mode_hard_title, modal_play_game_mode_hard_next_puzzle,                  \
  modal_play_game_mode_hard_body, modal_play_game_mode_hard_tag, modal_play_game_mode_hard_tag_level,                 \
  modal_play_game_mode_regular_title, modal_play_game_mode_regular_body, modal_play_game_mode_regular_tag,            \
  modal_play_game_mode_unlimited_title, modal_play_game_mode_unlimited_body,                                          \
  toast_hard_mode_crossword, modal_hard_mode_tangle,                                                                  \
  toast_hard_mode_password_1, toast_hard_mode_password_2, toast_hard_mode_password_3, toast_hard_mode_password_4,     \
  toast_hard_mode_password_5,                                                                                         \
  hard_mode_tangle_tutorial_step_1, hard_mode_tangle_tutorial_step_2, hard_mode_tangle_tutorial_step_3,               \
  hard_mode_crossword_tutorial_step_1, hard_mode_crossword_tutorial_step_2, hard_mode_permuto_tutorial_step_1,        \
  hard_mode_permuto_tutorial_step_2, hard_mode_hashtag_tutorial_step_1, hard_mode_hashtag_tutorial_step_2,            \
  hard_mode_password_tutorial_step_1, hard_mode_password_tutorial_step_2, hard_mode_password_tutorial_step_3,         \
  hard_mode_password_tutorial_step_4, hard_mode_search_tutorial_step_1, hard_mode_search_tutorial_step_2,             \
  hard_mode_sudoku_tutorial_step_1, hard_mode_sudoku_tutorial_step_2, hard_mode_rungle_tutorial_step_1,               \
  hard_mode_rungle_tutorial_step_2, hard_mode_connected_tutorial_step_1, hard_mode_connected_tutorial_step_2,         \
  daily_goal_title, daily_goal_body, daily_star_title, daily_star_body, daily_crown_title, daily_crown_body,          \
  select_modality_current_streak_hard, select_modality_best_streak_hard,                                              \
  secretword_tutorial_title, secretword_tutorial_step_0, secretword_tutorial_step_1, secretword_tutorial_step_2,      \
  secretword_tutorial_step_3, secretword_tutorial_step_4, secretword_tutorial_step_5, secretword_tutorial_step_6,     \
  secretword_tutorial_step_7, secretword_tutorial_step_8, secretword_tutorial_step_9,                                 \
  hard_mode_secretword_tutorial_step_1, hard_mode_secretword_tutorial_step_2,                                         \
  secretword_attempts_text, secretword_space_button, secretword_guess_title, secretword_distance_text,                \
  secretword_guess_explanation,                                                                                       \
  dns_modal_title, dns_modal_text, modal_play_game_mode_xp_tag,                                                       \
  month_name_1_abb, month_name_2_abb, month_name_3_abb, month_name_4_abb, month_name_5_abb, month_name_6_abb,         \
  month_name_7_abb, month_name_8_abb, month_name_9_abb, month_name_10_abb, month_name_11_abb, month_name_12_abb,      \
  bonus_permuto_modal_title, bonus_permuto_modal_text, bonus_permuto_modal_new_text, bonus_permuto_modal_coins,       \
  bonus_permuto_puzzle_complete_gold_plural, bonus_permuto_puzzle_complete_xp_plural,                                 \
  bonus_permuto_puzzle_complete_xp_gold_plural, bonus_permuto_puzzle_complete_gold_singular,                          \
  bonus_permuto_puzzle_complete_xp_singular, bonus_permuto_puzzle_complete_xp_gold_singular,                          \
  level_up_tag, claim_all_button, collect_overlay_title, collect_overlay_text, modal_idfa_new_title,                  \
  modal_idfa_new_text,                                                                                                \
  cryptogram_tutorial_title, cryptogram_tutorial_step_0, cryptogram_tutorial_step_1, cryptogram_tutorial_step_2,      \
  cryptogram_tutorial_step_3, cryptogram_tutorial_step_4, cryptogram_tutorial_step_5, cryptogram_tutorial_step_6,     \
  cryptogram_tutorial_step_7, cryptogram_tutorial_step_8, cryptogram_tooltip_error, cryptogram_tooltip_powerup,       \
  hard_mode_cryptogram_tutorial_step_1, hard_mode_cryptogram_tutorial_step_2, hard_mode_cryptogram_tutorial_step_3,   \
  hard_mode_cryptogram_tutorial_step_4, hard_mode_cryptogram_tutorial_step_5, hard_mode_cryptogram_tooltip_lock,      \
  powerup_auto_fill_label,                                                                                            \
  modal_info_new_achievements_title, modal_info_new_achievements_text, modal_collect_new_achievements_title,          \
  modal_collect_new_achievements_text,                                                                                \
  card_info_new_achievements_title, card_info_new_achievements_text, card_info_new_achievements_button,               \
  no_ads_facebook_button, card_facebook_info_title, card_facebook_info_text,                                          \
  modal_disable_autocheck_title, modal_disable_autocheck_text, modal_disable_autofill_title,                          \
  modal_disable_autofill_text, modal_give_up_title, modal_give_up_text_morethantwo, modal_give_up_text_lessthanone,   \
  modal_give_up_confirm_button, modal_rateus_new_title, modal_rateus_new_text, modal_rateus_new_deny,                 \
  modal_rateus_new_accept, modal_whatsnew_title,                                                                      \
  whatsnew_tag_unknown, whatsnew_tag_updates, whatsnew_tag_technicalissues, whatsnew_tag_events,                      \
  whatsnew_tag_community, whatsnew_tag_giveaway, whatsnew_tag_general, whatsnew_no_news,                              \
  rungle_mistake_mode_mistakes, rungle_mistake_mode_question, rungle_mistake_mode_hint_used,                          \
  rungle_mistake_mode_hint_button,                                                                                    \
  onboarding_video_text, onboarding_video_text_fail_load, onboarding_video_button, onboarding_report_content_text,    \
  rungle_modal_old_text, rungle_modal_old_button,                                                                     \
  new_rungle_tutorial_step_0, new_rungle_tutorial_step_1, new_rungle_tutorial_step_2, new_rungle_tutorial_step_3,     \
  new_rungle_tutorial_step_4, new_rungle_tutorial_step_5, new_rungle_tutorial_step_6, new_rungle_tutorial_step_7,     \
  save_progress_settings, select_modality_hard_button, select_modality_resume_hard_button,                            \
  select_modality_complete_hard_button, hard_mode_button_locked, hard_mode_button_locked_tooltip,                     \
  modal_play_game_mode_hard_after_regular_tooltip, level_xp_needed_new,                                               \
  erase_data_new_title_1, erase_data_new_button_confirm_1, erase_data_new_title_2, erase_data_new_button_text_3,      \
  erase_data_new_button_confirm_3, erase_data_new_confirmation, erase_data_files_stay,                                \
  stats_daily_tag, stats_hard_tag, stats_new_tag,                                                                     \
  social_feed_block_modal_title, social_feed_block_modal_text_1, social_feed_block_modal_text_2,                      \
  social_feed_block_modal_text_3, social_feed_block_modal_text_4, social_feed_new_block_modal_title,                  \
  social_feed_new_block_modal_text_1, social_feed_new_block_modal_text_2,                                             \
  customize_meta_label, customize_meta_tutorial_step1_title, customize_meta_tutorial_step1_text,                      \
  customize_meta_tutorial_step2_title, customize_meta_tutorial_step2_text, customize_meta_tutorial_step3_title,       \
  customize_meta_tutorial_step3_text, customize_meta_warning, customize_meta_cannot_change_value,                     \
  favorite_game, favorites_label, other_games_label,                                                                  \
  favorites_tutorial_step1_title, favorites_tutorial_step1_text, favorites_tutorial_step2_title,                      \
  favorites_tutorial_step2_text, favorites_tutorial_step3_title, favorites_tutorial_step3_text,                       \
  favorites_tutorial_step4_title, favorites_tutorial_step4_text,                                                      \
  daily_tutorial_step1_title, daily_tutorial_step1_text, daily_tutorial_step2_title,                                  \
  meta_tutorial_step1_title, meta_tutorial_step1_text, meta_tutorial_step2_title, meta_tutorial_step2_text,           \
  calendar_tutorial_step1_title, calendar_tutorial_step1_text, calendar_tutorial_step2_text,                          \
  calendar_tutorial_step3_text, calendar_tutorial_step4_text,                                                         \
  hardmode_tutorial_allsteps_title, hardmode_tutorial_step1_text, hardmode_tutorial_step1_tooltip,                    \
  hardmode_tutorial_step2_text, hardmode_tutorial_step2_button, hardmode_tutorial_step3_text,                         \
  hardmode_tutorial_step4_text, hardmode_tutorial_step5_text, hardmode_tutorial_step6_text,                           \
  hardmode_tutorial_step6_button, hardmode_tutorial_step7_text,                                                       \
  report_puzzle_title, report_puzzle_body, report_puzzle_button, report_puzzle_confirmed, report_puzzle_failed,       \
  report_puzzle_failed_back,                                                                                          \
  save_progress_modal_title, save_progress_modal_text_google, save_progress_modal_text_apple,                         \
  save_progress_modal_tag, save_progress_feedback_success, save_progress_feedback_fail,                               \
  consensus_tutorial_title, consensus_tutorial_step_0, consensus_tutorial_step_1, consensus_tutorial_step_2,          \
  consensus_tutorial_step_3, consensus_tutorial_step_4, consensus_tutorial_step_5, consensus_tutorial_step_6,         \
  hard_mode_consensus_tutorial_step_0, hard_mode_consensus_tutorial_step_1,                                           \
  consensus_powerup_reveal_letters, consensus_powerup_reveal_letter, consensus_feedback_reveal_tile_letter,           \
  consensus_feedback_reveal_tile_letters, consensus_feedback_invalid_word, consensus_feedback_repeated_wrong_word,    \
  consensus_feedback_repeated_right_word, consensus_wrong_words_modal_title, consensus_wrong_words_modal_text,        \
  consensus_survey_title, consensus_survey_body, consensus_survey_button, consensus_survey_confirmed,                 \
  consensus_survey_failed, consensus_survey_tooltip_title, consensus_survey_tooltip_input,                            \
  adblocker_modal_title, adblocker_modal_text, adblocker_modal_button, adblocker_modal_contact_us,                    \
  save_account_title, save_account_description, save_account_keep_playing, save_account_keep_flame,                   \
  save_account_keep_streak, save_account_save_level_coins_rewards, save_account_current_stats,                        \
  save_account_google_play_button, save_account_google_button, save_account_apple_button,                             \
  save_account_failure_toast, save_account_cancel_toast, save_account_dont_ask,                                       \
  switch_account_saved_title, switch_account_saved_description, switch_account_saved_description_reset,               \
  switch_account_saved_description_kept,                                                                              \
  switch_account_current, switch_account_server, switch_account_created_on, switch_account_saved_ok_button,           \
  cryptogram_onboarding_step_0, cryptogram_onboarding_step_1, cryptogram_onboarding_step_2,                           \
  cryptogram_onboarding_step_3, cryptogram_onboarding_step_4, cryptogram_onboarding_step_5,                           \
  cryptogram_onboarding_hard_mode_step_0, cryptogram_onboarding_hard_mode_step_1,                                     \
  cryptogram_onboarding_hard_mode_step_2, cryptogram_onboarding_hard_mode_step_3,                                     \
  hashtag_onboarding_step_0, hashtag_onboarding_step_1, hashtag_onboarding_step_2, hashtag_onboarding_step_3,         \
  hashtag_onboarding_step_4, hashtag_onboarding_step_5, hashtag_onboarding_hard_mode_step_0,                          \
  hashtag_onboarding_hard_mode_step_1,                                                                                \
  password_onboarding_step_0, password_onboarding_step_1, password_onboarding_step_2, password_onboarding_step_3,     \
  password_onboarding_step_4, password_onboarding_hard_mode_step_0, password_onboarding_hard_mode_step_1,             \
  password_onboarding_hard_mode_step_2, password_onboarding_hard_mode_step_3,                                         \
  tangle_onboarding_step_0, tangle_onboarding_step_1, tangle_onboarding_step_2, tangle_onboarding_step_3,             \
  tangle_onboarding_step_4, tangle_onboarding_hard_mode_step_0, tangle_onboarding_hard_mode_step_1,                   \
  secret_word_onboarding_step_0, secret_word_onboarding_step_1, secret_word_onboarding_step_2,                        \
  secret_word_onboarding_step_3, secret_word_onboarding_step_4, secret_word_onboarding_step_5,                        \
  secret_word_onboarding_step_6, secret_word_onboarding_hard_mode_step_0, secret_word_onboarding_hard_mode_step_1,    \
  crossword_onboarding_step_0, crossword_onboarding_step_1, crossword_onboarding_step_2,                              \
  crossword_onboarding_step_3, crossword_onboarding_hard_mode_step_0, crossword_onboarding_hard_mode_step_1,          \
  mini_onboarding_step_0, mini_onboarding_step_1, mini_onboarding_step_2, mini_onboarding_step_3,                     \
  mini_onboarding_hard_mode_step_0, mini_onboarding_hard_mode_step_1,                                                 \
  sudoku_onboarding_step_0, sudoku_onboarding_step_1, sudoku_onboarding_step_2, sudoku_onboarding_step_3,             \
  sudoku_onboarding_step_4, sudoku_onboarding_hard_mode_step_0, sudoku_onboarding_hard_mode_step_1,                   \
  permuto_onboarding_step_0, permuto_onboarding_step_1, permuto_onboarding_step_2, permuto_onboarding_step_3,         \
  permuto_onboarding_hard_mode_step_0, permuto_onboarding_hard_mode_step_1,                                           \
  connected_onboarding_step_0, connected_onboarding_step_1, connected_onboarding_step_2,                              \
  connected_onboarding_step_3, connected_onboarding_step_4, connected_onboarding_hard_mode_step_0,                    \
  connected_onboarding_hard_mode_step_1,                                                                              \
  rungle_onboarding_step_0, rungle_onboarding_step_1, rungle_onboarding_step_2, rungle_onboarding_step_3,             \
  rungle_onboarding_step_4, rungle_onboarding_hard_mode_step_0, rungle_onboarding_hard_mode_step_1,                   \
  search_onboarding_step_0, search_onboarding_step_1, search_onboarding_step_2, search_onboarding_step_3,             \
  search_onboarding_step_4, search_onboarding_hard_mode_step_0, search_onboarding_hard_mode_step_1,                   \
  consensus_onboarding_step_0, consensus_onboarding_step_1, consensus_onboarding_step_2,                              \
  consensus_onboarding_step_3, consensus_onboarding_step_4, consensus_onboarding_step_5,                              \
  consensus_onboarding_hard_mode_step_0, consensus_onboarding_hard_mode_step_1,                                       \
  wordchain_mistakes, wordchain_powerup_reveal_letter, wordchain_powerup_reveal_letters,                              \
  wordchain_feedback_empty_word, wordchain_feedback_word_revealed, wordchain_feedback_tile_revealed,                  \
  wordchain_feedback_above_word, wordchain_feedback_invalid_length, wordchain_feedback_wrong_word,                    \
  wordchain_tutorial_title, wordchain_onboarding_step_0, wordchain_onboarding_step_1,                                 \
  wordchain_onboarding_step_adjust, wordchain_onboarding_step_2, wordchain_onboarding_step_3,                         \
  wordchain_onboarding_hard_mode_step_0, wordchain_onboarding_hard_mode_step_1,                                       \
  playtest_help_us_modal_title, playtest_help_us_modal_description, playtest_help_us_modal_try_now_button,            \
  playtest_help_us_modal_maybe_later_button, playtest_free_button, playtest_puzzle_complete_modal_title,              \
  playtest_puzzle_complete_modal_description, playtest_puzzle_complete_modal_next_puzzle_button,                      \
  playtest_puzzle_complete_modal_back_home_button, playtest_feedback_modal_title,                                     \
  playtest_feedback_modal_description_title, playtest_feedback_modal_game_mode_added_question,                        \
  playtest_feedback_modal_game_mode_added_yes_answer, playtest_feedback_modal_game_mode_added_no_answer,              \
  playtest_feedback_modal_anything_to_share_question, playtest_feedback_modal_send_feedback_button,                   \
  playtest_feedback_modal_invalid_answer_feedback, playtest_reward_modal_title, playtest_reward_modal_description,    \
  wordchain_playtest_onboarding_title, wordchain_playtest_onboarding_step_0, wordchain_playtest_onboarding_step_1,    \
  new_calendar_onboarding_title, new_calendar_onboarding_description, new_calendar_onboarding_ok_button,              \
  ab_test_profile_title, ab_test_profile_description, ab_test_profile_name,                                           \
  daily_goals_tooltip_title, daily_goals_tooltip_body_no_progress, daily_goals_tooltip_body_goal_plural,              \
  daily_goals_tooltip_body_goal_singular, daily_goals_tooltip_body_star_plural,                                       \
  daily_goals_tooltip_body_star_singular, daily_goals_tooltip_body_completed, daily_goal_modal_title_completed,       \
  daily_goal_modal_subtitle_progress, daily_star_modal_title_completed, daily_star_modal_subtitle_congrats,           \
  ongoing_puzzle_modal_title, ongoing_puzzle_modal_message, ongoing_puzzle_ongoing_warning,                           \
  ongoing_puzzle_proceed_button, ongoing_puzzle_cancel_button,                                                        \
  new_puzzle_modal_title, new_puzzle_modal_subtitle, calendar_modal_title, calendar_modal_text,                       \
  calendar_modal_button, gameplay_tooltip_reveal_letter, gameplay_tooltip_autocheck, gameplay_tooltip_see_wrong,      \
  tutorial_complete_title, tutorial_complete_headline, tutorial_complete_button, tutorial_skip_button,                \
  tutorial_keyboard, tutorial_skip_cifra, tutorial_toggle_orientation, tutorial_ready_to_play, tutorial_reveal_tile,  \
  tutorial_autocheck, tutorial_autocheck_confirmation, tutorial_power_up_confirmation_button, tutorial_back_tooltip,  \
  tutorial_see_wrong, tutorial_see_wrong_confirmation, tutorial_orientation_button, tutorial_power_up_letter_bomb,    \
  hashtag_congrats, hashtag_win_streak, hashtag_best_streak, hashtag_games_completed, hashtag_hide_solution,          \
  hashtag_lost, hashtag_show_solution,                                                                                \
  daily_tutorial_step_3, daily_tutorial_step_4, daily_tutorial_step_5, new_puzzle_button, daily_mini_puzzle_button,   \
  daily_already_played_button, dificulty_easy_label, dificulty_medium_label, dificulty_hard_label
// clang-format on

namespace Pelto {

// Completes the enum that TextKey.h only declares; both have int as the underlying type, as an
// enum class does by default. The numbers follow the position in the list: unknown is 0, app_name
// is 1, ok_label is 2. No entry may be given a value of its own, because NameOf uses the number as
// an index. Inserting a key in the middle moves the numbers of those after it, so code compiled
// with the old list must be compiled again, and a stored number would then mean another key. A
// value-initialized TextKey is `unknown`.
enum class TextKey { unknown, PELTO_TEXT_KEYS };

}
