namespace Trovano;

// Won hats get a stage of their own, where the rider puts them on.
public sealed partial class HatManager
{
    public int RewardRandomHat(bool isTransition)
    {
        int hat = PickOneRandomHat();
        if (isTransition) ExchangeHatByIndex(hat);
        return hat;
    }

    public void RewardHat(List<int> hats, bool isTransition)
    {
        if (isTransition) Run(RewardHat(hats));
        else Grant(hats);
    }

    public void ExchangeHatByIndex(int index) => Run(RewardHat([index]));
    public void ExchangeHatByName(string name) => ExchangeHatByIndex(GetHatIndexByName(name));

    public Steps RewardHat(List<int> hats)
    {
        // The player owns them before the curtain rises: he may close the game during the show.
        yield return All(ShowWon(Grant(hats)));
    }

    /// <summary>For hats that are the player's already.</summary>
    public Steps ShowWon(List<int> won)
    {
        if (won.Count == 0) yield break;
        AudioGlobal.SwitchToPaused(0.01f);
        var hud = UIController.Instance;
        GameObject?[] stage = [hud.hatRoot, hud.hatRewardRoot, hud.hatSelectionCamera?.Object];
        foreach (var part in stage)
            part.Live?.On = true;
        if (hud.hatRewardRoot?.Get<HatRewardScreen>() is { } screen) yield return All(screen.Present(won));
        for (int i = 1; i < stage.Length; i++)
            if (stage[i] is { Alive: true } part) part.On = false;
    }
}
