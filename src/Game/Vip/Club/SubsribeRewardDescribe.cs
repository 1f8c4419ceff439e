/*
 * Shows a scrolling list of what one membership gives, with its price and two links to legal pages
 * below. The template creates the empty list and the price button once; Refresh then fills both
 * from the membership, so it has to be called after the window is opened, as ShowDetails does.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that explains each thing that a membership gives, with its price.</summary>
public sealed class SubsribeRewardDescribe : WindowScreen
{
    const float Width = 640, Height = 980;

    GameObject list = null!;
    WeekPrice price = null!;

    [Template("Ostrix/Prefabs/UI/Subscribe/Reward/DescribePanel")]
    static GameObject Build() => Panel<SubsribeRewardDescribe>("homeMembership", Hue.Teal, Width, Height, static panel =>
    [
        Kit.List("Describes", 12).Fill(26, 66, 26, 220).Is(out panel.list),
        WeekPrice.Build(100).At(Bottom, 0, 104, 320, 100).Is(out panel.price),
        Kit.Row("Links", 20, Centre).Wide(Bottom, 24, 64, 30, 30).With(
            Link("Privacy", "privacyPolicy").OnClick(static () => OstrixDravUtils.openWebPage(OstrixPackage.GetPolicyLink())).Leaves(),
            Link("Terms", "privacyTerms").OnClick(static () => OstrixDravUtils.openWebPage(OstrixPackage.GetTermsServiceLink())).Leaves()),
    ]);

    static GameObject Link(string name, string term) =>
        Kit.TouchArea(name).Sized(270, 64).And<PressedSmaller>().With(Kit.Text("Text", "", Theme.Small).Term(term).BestFit().Fill());

    public void Refresh(SubscribeModel model)
    {
        Title = Texts.Get(model.TitleKey);
        // This also makes the button switch to the time left if the membership is already paid
        // for.
        price.Show(model);
        // The same membership supplies both the rows and the numbers in their texts.
        list.Rows.Refill(model.RewardItems.Select(item => EffectRow.Build(item.Picture, item.Title(model), item.Describe(model))));
        // This row depends on the epic animal manager, not on the membership's table, so it is
        // added after the others.
        if (EpicAnimalManager.Instance.IsEnable()) list.Rows.Add(EffectRow.Build("catAndDog", Texts.Get("homeCatAndDog"), Texts.Get("catAndDogTip")));
    }
}
