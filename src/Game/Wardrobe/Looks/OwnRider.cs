namespace Trovano;

/// <summary>The player's rider once more, as he looks now, to be filmed: in the saddle, or with a hat that he could win.</summary>
static class OwnRider
{
    public static GameObject Build(HatDef? hat, AnimatorController moves)
    {
        var (rider, own) = (new GameObject("rider"), PlayerCustomizer.Instance);
        var looks = rider.Add<PlayerCustomizerBase>();
        looks.Wear(rider.Add(RiderLook.Build()).Find("ctrl_main")!);
        looks.ActivateHat(hat, own.isMale, own.skinIndex, own.clothesIndex, hatUnlocked: true);
        return rider.And<Animator>(a => a.Controller = moves);
    }

    public static GameObject Wearing(string hat)
    {
        var rider = Build(HatManager.Instance.GetHatByName(hat), RiderMoves.Controller());
        rider.Get<Animator>()!.SetTrigger("isRewardStanding");
        return rider;
    }
}
