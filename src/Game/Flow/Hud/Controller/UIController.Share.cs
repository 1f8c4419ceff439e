namespace Trovano;

public sealed partial class UIController
{
    /// <summary>Removes the share button if sharing is not possible, and moves the button beside it to the middle.</summary>
    void SetUpShareButton()
    {
        if (Object.Find("CANVAS/HUD/Results/bar_bot/button_Share") is not { } share) return;
        if (share.Get<Button>() is { } button) button.Click.Add(this, static hud => hud.Share());
        if (OnlineParameter.ShareEnable()) return;
        share.Destroy();
        if (Object.Find("CANVAS/HUD/Results/bar_bot/Button_Resume") is { } resume)
            resume.LocalPosition = resume.LocalPosition with { X = -resume.Rect.Width / 2 };
    }

    /// <summary>Shares the animal that the player rides.</summary>
    public void Share()
    {
        if (Player.Instance.steed.Live?.animalVariantMeta is not { } animal) return;
        string words = Texts.Format("shareBasic", Texts.Get(animal.LocalizationTermName), ShareManager.Instance.GetAppName());
        ShareManager.Instance.Share(Texts.Get("Share"), words, ShareManager.ShareType.catchAnimal, static shared =>
        {
            if (shared) ChinaShareUIManager.Instance.ShareCallBack(true);
        });
    }
}
