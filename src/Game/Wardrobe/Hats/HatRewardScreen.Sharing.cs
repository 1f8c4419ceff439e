/*
 * Takes a picture of the stage without its buttons, saves it and passes it on with a text that
 * names the hat.
 */
namespace Trovano;

public sealed partial class HatRewardScreen
{
    const string SharedPicture = "Selfies/hatshare.png";

    public override void OnCreate()
    {
        if (!OnlineParameter.ShareEnable() && options?.Find("button_Share") is { } share) share.On = false;
    }

    public void Share()
    {
        if (!shareInProgress) Run(ShareRoutine());
    }

    public Steps ShareRoutine()
    {
        shareInProgress = true;
        options!.On = false;
        // The picture must wait until this frame is drawn, or the buttons hidden just above could
        // still be in it.
        yield return FrameEnd;
        Files.Write(SharedPicture, Photos.TakeScreen().ToJpeg(100));
        var friends = ShareManager.Instance;
        friends.SharePicture(SharedPicture, Texts.Format("shareBasic", _hatName, friends.GetAppName()), ShareManager.ShareType.Hat);
        options.On = true;
        shareInProgress = false;
    }
}
