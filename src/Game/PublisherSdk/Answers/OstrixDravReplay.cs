namespace Trovano;

/// <summary>The phone's screen recorder.</summary>
public static class OstrixDravReplay
{
    /// <summary>Desktops have recorders of their own.</summary>
    public static bool IsSupport() => false;

    /// <summary>Hands the recorder's answers to whoever registered for their kind.</summary>
    public static class ReplayDelegate
    {
        public const int OSTRIX_RESULT_TYPE_INIT = 5001,
            OSTRIX_RESULT_TYPE_START_RECORD = 5002,
            OSTRIX_RESULT_TYPE_STOP_RECORD = 5003,
            OSTRIX_RESULT_TYPE_SHOW_RECORD = 5004;

        public delegate void RecordDelegate(bool success, string error);

        static readonly PerGame<Dictionary<int, RecordDelegate?>> slots = new(static () => []);

        public static void SetInitializeDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_INIT] = call;
        public static void SetStartRecordDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_START_RECORD] = call;
        public static void SetStopRecordDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_STOP_RECORD] = call;
        public static void SetShowRecordDelegate(RecordDelegate? call) => slots.Value[OSTRIX_RESULT_TYPE_SHOW_RECORD] = call;

        public static void Reset() => slots.Value.Clear();

        internal static void Callback(int type, int code, string error) =>
            slots.Value.GetValueOrDefault(type)?.Invoke(code == 1, error);
    }
}
