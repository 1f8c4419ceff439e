namespace Trovano;

/// <summary>One button on the zoo's screen. It shows what its feature answers.</summary>
public sealed class HomeUI : Component
{
    public HomeButton Button = null!;

    internal GameObject? label, clock, count, dot;
    internal Bar? progress;

    bool hasFailed;

    public int remindSeconds { get; private set; }
    internal int ToTake { get; private set; }
    internal bool IsNew { get; private set; }
    internal bool IsInHub;

    public void OnButtonClick()
    {
        ActivityCollectionManager.Existing?.CheckIsNewVersion(Button, sign: true);
        Button.Click();
        HomeButtons.Refresh();
    }

    /// <summary>A feature that cannot answer loses its button, and none of the others.</summary>
    internal void Refresh()
    {
        try
        {
            Object.On = Button.Shown();
            if (Object.On) ShowMarks();
        }
        catch (Exception error)
        {
            Object.On = false;
            if (!hasFailed) Log.Error($"The button {Button.Name} of the zoo's screen", error);
            hasFailed = true;
        }
    }

    void ShowMarks()
    {
        (ToTake, IsNew) = (Button.ToTake(), Button.IsNew() || ActivityCollectionManager.Existing?.CheckIsNewVersion(Button, sign: false) == true);
        count?.On = ToTake > 0;
        if (ToTake > 0) count?.GetInChildren<Text>(hidden: true)!.Write(Marks.Number(ToTake));
        dot?.On = ToTake <= 0 && IsNew;

        int left = Button.SecondsLeft();
        remindSeconds = left > 0 ? left : Button.SecondsAway();
        clock?.On = remindSeconds > 0;
        if (remindSeconds > 0 && clock is not null) Marks.Write(clock, remindSeconds, goes: left > 0);
        // There is one line under a picture; behind "More" there is room for both.
        label?.On = clock is null || remindSeconds <= 0 || IsInHub;
        if (Button.Progress is { } part) progress?.Part = part();
    }
}
