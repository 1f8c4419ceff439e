namespace Trovano;

// Shows a won lasso on the same stage as hats.
public sealed partial class HatRewardScreen
{
    static readonly Vector3 eyeForLassos = new(0, 2.5f, -11.5f);

    /// <summary>Shows a lasso, which the rider then holds. Unlike a hat it can't be left off.</summary>
    public Steps PresentLasso(LassoData lasso, Action<string> take)
    {
        _hatName = lasso.Name;
        SpeakOf(aLasso: true);
        try
        {
            yield return All(EnterStage());
            yield return All(PreHatReward(""));
            yield return All(hurry.Pause(hatAppearTimer));
            take(lasso.id);
            LassoManager.Instance.curLasso.Live?.Show();
            Rider.SetAnimTrigger("isTwirling");
            UIController.Instance.hatSelectionCamera?.Get<StageEye>()?.Look(eyeForLassos);
            yield return All(Reveal(lasso.Name, lasso.lassoColor));
            Cloud.Provider.Storage.SaveToDisk();
        }
        finally
        {
            // The next thing on this stage may be a hat, so the texts and buttons are changed back.
            SpeakOf(aLasso: false);
            LassoManager.Instance.curLasso.Live?.PutAway();
        }
    }

    void SpeakOf(bool aLasso)
    {
        heading!.Term(aLasso ? "lassoWon" : "hatWon");
        options!.Find("button_Equip")!.Term(aLasso ? "lassoTake" : "hatEquip").At(Anchor.Bottom, aLasso ? 0 : EquipAside, ButtonsAt);
        options.Find("button_Continue")!.On = !aLasso;
    }
}
