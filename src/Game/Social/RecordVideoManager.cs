/*
 * Accepts the calls around screen recording and does nothing, since each method body is empty.
 */
namespace Trovano;

public sealed class RecordVideoManager : Singleton<RecordVideoManager>
{
    public void StartRecordVideo() { }
    public void StopScreenRecorder() { }
    public void ShowRecordVideoButton(bool show) { }
    public void ShowRecordVideoThumbnail(bool show) { }
}
