/*
 * Forwards the recording calls straight to OstrixDravReplay; none of them checks first whether
 * recording is supported.
 */
namespace Trovano;

public static partial class OstrixPackage
{
    public static bool IsCaptureSupported() => OstrixDravReplay.IsSupport();
    public static void BeginRecordVideo() => OstrixDravReplay.StartRecord();
    public static void StopRecordVideo() => OstrixDravReplay.StopRecord();
    public static void ShowRecordVideo() => OstrixDravReplay.ShowRecorder();
}
