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

    /// <summary>The player owns them before the curtain rises: he may close the game during the show.</summary>
    public Steps RewardHat(List<int> hats) => ShowWon(Grant(hats));

    /// <summary>Riders who know a species well enough get a hat for it.</summary>
    public Steps ShowRanks(List<AnimalMeta> rankedUp) => HatRewardScreen.OnStage(screen => screen.HandleMultipleRankups(rankedUp));

    /// <summary>For hats that are the player's already.</summary>
    public Steps ShowWon(List<int> won)
    {
        if (won.Count == 0) yield break;
        yield return All(HatRewardScreen.OnStage(screen => screen.Present(won)));
        LassoManager.Instance.HideLassoModelAndUI();
    }
}
