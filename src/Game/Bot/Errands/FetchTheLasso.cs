namespace Trovano;

/// <summary>The bot takes the lasso that the wardrobe gives to its first visitor.</summary>
sealed class FetchTheLasso : Errand
{
    public override int Urgency => 50;
    public override bool IsDue => HatManager.Instance.HasWonOne && LassoManager.Instance.Free is { } lasso && !lasso.IsUnlockLasso();
    public override Wish[] Way =>
        [new("DescribesPanel/Take", 60), new("LassoSelectionScreen/Get", 40), new("LassoSelectionScreen/GetFree", 40), new("Wardrobe", 20)];
}
