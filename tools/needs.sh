# What the game needs on a machine besides the .NET SDK: each library or command, with the Debian package that contains it.
for_window="libGL.so.1:libgl1 swrast_dri.so:libgl1-mesa-dri libX11.so.6:libx11-6 libXcursor.so.1:libxcursor1 libXi.so.6:libxi6
    libXinerama.so.1:libxinerama1 libXrandr.so.2:libxrandr2 libasound.so.2:libasound2"
for_virtual_screen="Xvfb:xvfb"
for_window_tests="openbox:openbox xdotool:xdotool"

# Installs what is missing if it may; otherwise says what to install.
need() {
    command -v dotnet > /dev/null || { echo "The .NET SDK 10 is missing. Install it from https://dot.net"; exit 1; }
    [ "$(uname)" = Linux ] || return 0

    local missing="" each
    for each in "$@"; do has "${each%%:*}" || missing="$missing ${each#*:}"; done
    [ -n "$missing" ] || return 0

    local as=""
    [ "$(id -u)" = 0 ] || as="sudo -n"
    if command -v apt-get > /dev/null && $as true 2> /dev/null; then
        $as apt-get update -qq > /dev/null
        missing=$(as_named_here "$missing")
        echo "Installing$missing"
        $as env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing > /dev/null && return 0
    fi
    missing=$(as_named_here "$missing")
    echo "These system packages are missing:$missing"
    echo "Install them. On Debian and its relatives: sudo apt-get install$missing"
    return 1
}

# Newer systems have the sound library under another name, and some of them refuse the old one.
as_named_here() {
    if apt-cache show libasound2t64 > /dev/null 2>&1; then echo "$1" | sed -E 's/libasound2( |$)/libasound2t64\1/'; else echo "$1"; fi
}

has() {
    case $1 in
        *_dri.so) find /usr/lib /usr/lib64 -path "*/dri/*" -name "$1" 2> /dev/null | grep -q . || find /usr/lib /usr/lib64 -name "libgallium*" 2> /dev/null | grep -q . ;;
        *.so.*) { PATH="$PATH:/sbin:/usr/sbin" ldconfig -p; } | grep -q "$1" ;;
        *) command -v "$1" > /dev/null ;;
    esac
}

# Starts a screen that nobody sees and puts its name into DISPLAY. The screen ends with the script.
virtual_screen() {
    local number="" told
    told=$(mktemp)
    # Xvfb runs in a session of its own, because otherwise Ctrl+C would end it before the game has saved. It finds a free number and prints it when it is ready.
    setsid Xvfb -displayfd 3 -screen 0 "${1:-1280x720}x24" +extension GLX -noreset -nolisten tcp 3> "$told" > /dev/null 2>&1 &
    screen_process=$!
    trap 'kill $screen_process 2> /dev/null' EXIT
    for _ in $(seq 50); do [ -s "$told" ] && break; sleep 0.1; done
    number=$(cat "$told")
    rm -f "$told"
    export DISPLAY=":$number" LIBGL_ALWAYS_SOFTWARE=1
    [ -n "$number" ] && return 0
    echo "The virtual screen did not start (Xvfb)"
    return 1
}

# Builds the tests, which contain the pilot and the monkey, and puts the path of their program into tests_program.
build_tests() {
    local project
    project="$(dirname "${BASH_SOURCE[0]}")/../tests"
    # A build that is asked for a property prints only that and errors.
    tests_program=$(dotnet build "$project" -c Release -t:Build -getProperty:TargetPath)
}
