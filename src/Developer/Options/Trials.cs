/*
 * Shows and changes the player's test group, shows what the automatic tuning chose, and copies the
 * account's details. The managers are reached through Existing, so the options can be read before
 * there are any: they then give false, an empty text or group 1.
 */
using System.Text.Json.Nodes;

namespace Trovano;

[Option("AB Test")]
static class Trials
{
    public static bool ABAvailable => ABTestManager.Existing?.IsAvailable() == true;
    public static string ABFunLabel => ABTestManager.Existing?.GetFunLabel() ?? "";

    [Between(1, 5)]
    public static int ABGroupValue
    {
        get => ABTestManager.Existing?.ABGroup.Value ?? 1;
        set
        {
            // Without a manager nothing is assigned, but the storage is saved all the same.
            ABTestManager.Existing?.ABGroup.Value = value;
            Cloud.Provider.Storage.Save();
        }
    }
}

/// <summary>The settings that were chosen to suit this device.</summary>
[Option("Auto Tune Data")]
static class AutoTune
{
    static AutoTuneManager? Tuning => AutoTuneManager.Existing;

    public static bool ShadowsEnabled => Tuning?.ShadowsEnabled() == true;
    public static bool SaveBattery => Tuning?.SaveBattery() == true;
    public static string TextureQuality => Tuning is null ? "" : Tuning.TextureQuality() == 1 ? "High" : "Low";

    /// <summary>
    /// Asks for one pair per genus number. OfType drops the numbers that have none, and a pair with
    /// the value 3 ends in ",3),".
    /// </summary>
    public static string GetMaxInitialAnimalCount => string.Join(' ', ((int[])[6, 12, 17, 20, 24, 30])
        .Select(static genus => Tuning?.GetKeyValuePair($"AnimalCountInGenus{genus}")).OfType<AutoTuneKeyValuePair>()
        .Select(static pair => $"({pair.Key},{pair.GetValue()}),"));
}

[Option("AntiAddiction")]
static class Accounts
{
    /// <summary>Copies the account's details. Anything with which others could log in as this player is left out.</summary>
    public static void CopyAccountDetail()
    {
        if (Json.Object(OstrixPackage.AccountDetail ?? "") is not { } account)
        {
            Application.Clipboard = "AccountDetail is empty";
            return;
        }
        // The names are taken out of the parsed object only, so AccountDetail itself stays as it
        // is.
        foreach (string secret in (string[])["token", "thirdpartyToken"]) account.Remove(secret);
        Application.Clipboard = Json.Write(account);
    }
}
