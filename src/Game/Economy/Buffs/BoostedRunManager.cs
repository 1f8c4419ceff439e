using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

/// <summary>The player can use a ticket for a ride in which rare animals come far more often. This only exists under the progression chain.</summary>
public sealed class BoostedRunManager : Singleton<BoostedRunManager>
{
    const int GiftAtUnlock = 5;

    readonly CloudInt cloudTicketCount = new("boostedRunTicketCount", 0, PersistenceType.Latest);
    readonly CloudBool cloudFirstBoostedRunSelected = new("firstBoostedRunSelected", false, PersistenceType.Latest);

    bool isActive, isBoostActive;

    public float rareAnimalSpawnChanceBoostedScale = 8, globalRareAnimalSpawnChanceScale = 0.5f;
    public int unlockLevel = 8, ticketsFromZooTours = 3, ticketsFromMissions = 1;

    public bool IsActive => isActive;
    public int TicketCount => cloudTicketCount.Value;
    public bool CanEnableBoost => TicketCount > 0;
    public bool FirstBoostedRunSelected => cloudFirstBoostedRunSelected.Value;

    /// <summary>Whether the next ride, or the present one, is boosted. While a boss waits there is no boost, but it stays chosen.</summary>
    public bool IsBoostActive => isActive && isBoostActive && !BossMissionManager.IsBossAbout;

    public float RareAnimalSpawnChanceBoostedScale => IsBoostActive ? rareAnimalSpawnChanceBoostedScale : 1;
    public float GlobalRareAnimalSpawnChanceScale => IsUnlocked() ? globalRareAnimalSpawnChanceScale : 1;

    static bool IsSwitchedOff => ABTesting.DisableBoostedRun || ABTesting.NPSLegacyProgression;

    public void Initialise() => isActive = true;

    public bool IsUnlocked() => isActive && !IsSwitchedOff && Progress.Reached(Progress.Never, unlockLevel);

    public void EarnTickets(int delta)
    {
        if (!IsUnlocked() || delta < 0) return;
        cloudTicketCount.Value += delta;
        Cloud.Provider.Storage.Save();
        PlayerProfile.Refresh();
    }

    public void SetBoostState(bool value)
    {
        if (!isActive) return;
        if (value)
        {
            cloudFirstBoostedRunSelected.Value = true;
            TutorialTextBox.Hide(BoostedRun);
            UIController.Instance.inputBlocker.Live?.ReOpenInput();
            Cloud.Provider.Storage.SaveToDisk();
        }
        isBoostActive = value;
    }

    public void ClearTickets()
    {
        cloudTicketCount.Value = 0;
        Cloud.Provider.Storage.Save();
    }

    public void RemoveTicket()
    {
        cloudTicketCount.Value--;
        PlayerProfile.Refresh();
    }

    /// <summary>Every start of a ride takes a ticket, also when the player rides again without going home.</summary>
    public void OnPlayerReset()
    {
        if (!IsBoostActive) return;
        if (!CanEnableBoost)
        {
            SetBoostState(false);
            return;
        }
        RemoveTicket();
        Cloud.Provider.Storage.Save();
    }

    public void OnZooToGame() { }
    public void OnGameToZoo() => SetBoostState(false);

    public void OnNPSUnlock(int npsUnlockLevel)
    {
        if (npsUnlockLevel != unlockLevel || IsSwitchedOff) return;
        cloudTicketCount.Value = GiftAtUnlock;
        new GameWindow("notice/BoostedRunRoot").Open();
    }
}
