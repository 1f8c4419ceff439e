namespace Trovano;

/// <summary>A second copy of the player's rider to be filmed, in the saddle or with a hat that the player could win.</summary>
static class OwnRider
{
    public static GameObject Build(HatDef? hat, AnimatorController moves)
    {
        var own = PlayerCustomizer.Instance;
        return PlayerCustomizerBase.Build(moves, looks => looks.ActivateHat(hat, own.isMale, own.skinIndex, own.clothesIndex, hatUnlocked: true));
    }

    public static GameObject With(int hat) => Build(HatManager.Instance.hatList[hat], RiderMoves.Controller());

    public static GameObject Wearing(string hat)
    {
        var rider = Build(HatManager.Instance.GetHatByName(hat), RiderMoves.Controller());
        rider.Get<Animator>()!.SetTrigger("isRewardStanding");
        return rider;
    }
}
