# What ./play and ./test need of the machine. They read this file; it is not started by itself.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
# The game uses no workloads, and their check only complains to a user without rights.
export DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=1

need_dotnet() {
  # A bare Debian has no ICU, the library of languages. The SDK refuses to start without it unless told that none is needed.
  [ "$(uname)" != Linux ] || has_library libicuuc || export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
  if ! command -v dotnet >/dev/null; then
    echo "The .NET 10 SDK is missing. Install it from https://aka.ms/dotnet/download, then try again." >&2
    return 1
  fi
  # Without it the SDK aborts in the middle of its work.
  [ "$(uname)" != Linux ] || has_library libssl && return
  echo "The .NET SDK needs OpenSSL. On Debian, run this first: apt-get install libssl3" >&2
  return 1
}

has_screen() { [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; }

has_library() { PATH="$PATH:/sbin" ldconfig -p | grep -F "$1" >/dev/null; }

# Without a screen the processor draws (software rendering), on a virtual one (Xvfb).
need_virtual_screen() {
  export LIBGL_ALWAYS_SOFTWARE=1
  command -v xvfb-run >/dev/null && command -v xauth >/dev/null && has_library libGL.so.1 && has_library libGLX_mesa && return

  local install="apt-get update && apt-get install -y --no-install-recommends xvfb xauth libgl1 libglx-mesa0 libgl1-mesa-dri"
  local as_root="" said
  [ "$(id -u)" = 0 ] || as_root="sudo -n"
  if command -v apt-get >/dev/null && $as_root true 2>/dev/null; then
    echo "Installing a virtual screen ..." >&2
    said=$($as_root env DEBIAN_FRONTEND=noninteractive sh -c "$install" 2>&1) && return
    tail -n 5 <<<"$said" >&2
  fi
  echo "There is no screen here. For a virtual one, run this first: ${as_root:+sudo }sh -c '$install'" >&2
  return 1
}
