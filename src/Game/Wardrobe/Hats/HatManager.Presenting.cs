namespace Trovano;

// Shows won hats on a stage, where the rider puts them on.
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

    /// <summary>Gives the hats and then shows them. They are saved first, because the player may close the game during the show.</summary>
    public Steps RewardHat(List<int> hats) => ShowWon(Grant(hats));

    /// <summary>Shows the hats that the player gets for new ranks with some species.</summary>
    public Steps ShowRanks(List<AnimalMeta> rankedUp) => HatRewardScreen.OnStage(screen => screen.HandleMultipleRankups(rankedUp));

    /// <summary>Shows hats that the player already owns.</summary>
    public Steps ShowWon(List<int> won)
    {
        if (won.Count == 0) yield break;
        yield return All(HatRewardScreen.OnStage(screen => screen.Present(won)));
        LassoManager.Instance.HideLassoModelAndUI();
    }
}
