/*
 * Supplies the cells of the two lists from which AgeLists lets the player choose. Places 1 to Last
 * hold entries; place 0 and place Last + 1 are blank, so that the outermost entries can also reach
 * the middle of the three visible cells. The subclasses only translate between places and ages.
 */
namespace Trovano;

/// <summary>A list of ages to choose from. The first and the last entry are empty.</summary>
abstract class AgeScroll(OstrixPrivacyPolicy popUp) : ListViewDataSource
{
    public const float CellHeight = 76;

    protected abstract int Last { get; }
    protected abstract int AgeAt(int place);
    protected abstract string NameOf(int place);
    /// <summary>
    /// Must undo AgeAt, or the lists would scroll to a wrong entry. With 2025 as the current year,
    /// the list of years has age 30 at place 95, since 2025 - 1900 - 95 = 30.
    /// </summary>
    protected abstract int PlaceOf(int age);

    /// <summary>How far an age is from the upper end of the list.</summary>
    public float Above(int age) => CellHeight * (FillOrder == VerticalFillOrder.TOP_DOWN ? PlaceOf(age) : Last + 1 - PlaceOf(age));

    public override int NumberOfCellsInTableView() => Last + 2;
    public override float CellSizeForIndex(OptimizeScrollView view, int index) => CellHeight;

    public override ScrollCell CreateCellAtInfo(GameObject parent)
    {
        var cell = base.CreateCellAtInfo(parent);
        cell.Object.Add(Kit.Button("Choice", Hue.Pale, "", style: Theme.Head.At(30)).Fill(6, 4, 6, 6).And<AgeChoice>(c => c.popUp = popUp));
        return cell;
    }

    public override void UpdateItemAtIndex(ScrollCell cell, int index)
    {
        // A blank cell is offered age 0, which makes its button unresponsive.
        bool isAge = index >= 1 && index <= Last;
        cell.Object.Child(0).Get<AgeChoice>()!.Offer(isAge ? AgeAt(index) : 0, isAge ? NameOf(index) : "--");
    }
}

sealed class InitAgeScroll(OstrixPrivacyPolicy popUp) : AgeScroll(popUp)
{
    protected override int Last => 120;
    protected override int AgeAt(int place) => place;
    protected override string NameOf(int place) => $"{place}";
    protected override int PlaceOf(int age) => age;
}

/// <summary>The same list with years of birth in place of ages.</summary>
sealed class InitYearScroll(OstrixPrivacyPolicy popUp) : AgeScroll(popUp)
{
    const int Before = 1900;

    /// <summary>
    /// Uses the player's local date. Birthdays are ignored: the age is the one reached during this
    /// year.
    /// </summary>
    readonly int thisYear = (Time.Calendar + Time.LocalOffset).Year;

    protected override int Last => 122;
    protected override int AgeAt(int place) => thisYear - Before - place;
    protected override string NameOf(int place) => $"{Before + place}";
    protected override int PlaceOf(int age) => thisYear - Before - age;
}
