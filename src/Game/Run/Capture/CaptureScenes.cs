namespace Trovano;

/// <summary>A catch, from the closing ring to the picture.</summary>
sealed class CaptureScenes : RideScenes
{
    [Scene] void Ring() => CatchSteed(4.6f);
    [Scene] void Cheer() => CatchSteed(6.2f);
    [Scene] void Selfie() => CatchSteed(8.2f);

    [Scene] void Picture()
    {
        CatchSteed(9);
        Show(new GameObject("finger on the shutter").And<ShutterFinger>());
    }

    void CatchSteed(float seconds)
    {
        Ride(seconds, static () =>
        {
            var capture = AnimalCaptureController.Instance;
            (capture.currentAnimal, capture.currentState) = (Player.Instance.steed, CaptureState.capturing);
        });
        Step("shutter", static () => AnimalCaptureController.Instance.TakeSelfie());
    }

    sealed class ShutterFinger : Component
    {
        public override void OnUpdate()
        {
            if (AnimalCaptureController.Existing is { currentState: CaptureState.captured } capture) capture.TakeSelfie();
        }
    }
}
