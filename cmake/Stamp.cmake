execute_process(COMMAND git rev-parse HEAD OUTPUT_VARIABLE hash OUTPUT_STRIP_TRAILING_WHITESPACE ERROR_QUIET)
string(TIMESTAMP date "%Y-%m-%dT%H:%M:%S+00:00" UTC)

file(WRITE ${FILE} "{
  \"Tav.Pelto.Core.Interface.IBuildInfoSettings\": {
    \"_t\": \"BuildInfoSettings\",
    \"BuildDate\": \"${date}\",
    \"GitHash\": \"${hash}\"
  }
}
")
