using System.Text;
using System.Text.RegularExpressions;

namespace Trovano;

// Settings of developers. They belong to the device, not to the player.
public sealed partial class PVPManager
{
    const string Prefix = "PVPManager_";

    /// <summary>Races, clans and friends ask the server on which new things are tried. The game begins anew with it.</summary>
    public static bool DebugServer
    {
        get => IsSet(nameof(DebugServer));
        set
        {
            if (value == DebugServer) return;
            Set(nameof(DebugServer), value);
            Scene.Load("GameScene");
        }
    }

    /// <summary>Rivals come from files of this device, where each race leaves its own.</summary>
    public static bool DebugPlayWithLocalData { get => IsSet(nameof(DebugPlayWithLocalData)); set => Set(nameof(DebugPlayWithLocalData), value); }

    /// <summary>On that server each result brings 100 points more.</summary>
    public static bool DebugPlayWithMoreScore { get => IsSet(nameof(DebugPlayWithMoreScore)); set => Set(nameof(DebugPlayWithMoreScore), value); }

    /// <summary>The lane on which every race starts; below 0 chance decides.</summary>
    public static int DebugLockTrack
    {
        get => Preferences.GetInt(Prefix + nameof(DebugLockTrack), -1);
        set => Preferences.SetInt(Prefix + nameof(DebugLockTrack), value);
    }

    static bool IsSet(string name) => Preferences.GetInt(Prefix + name) != 0;
    static void Set(string name, bool value) => Preferences.SetInt(Prefix + name, value ? 1 : 0);

    /// <summary>The races of this device, and the picture of the last one.</summary>
    public static void DebugClearLocalData()
    {
        Files.Delete(PVPRecordController.PICTURE_FILENAME);
        foreach (var scene in PVPSceneData.ReadAll())
            for (int lane = 0; lane < RivalBook.Lanes; lane++) Files.Delete(LocalRace(scene.name, lane));
    }

    /// <summary>Fetches every race that a text names, and copies a table of what is odd about them.</summary>
    public void DebugCheckPVPDataList(string dataList)
    {
        if (dataList != "") Run(CheckAll([.. UploadedRace().Matches(dataList).Select(static address => address.Value)]));
    }

    [GeneratedRegex(@"\w+://[\w./-]+\.dat")]
    private static partial Regex UploadedRace();

    Steps CheckAll(string[] addresses)
    {
        var log = new StringBuilder("url \tcheck \tversion \tdistance \tanimalData \tplayerData \tbonusScore \trank \ttimesLeft\n");
        foreach (string address in addresses)
        {
            bool hasAnswered = false;
            net.DownloadRaceData(address, race =>
            {
                string file = address[(address.LastIndexOf('/') + 1)..];
                log.Append(race is null ? $"{file} \tNullData\n"
                    : $"{file} \t{RecordChecks.Oddity(race)} \t{race.version} \t{race.distance} \t{race.animalData.Count} \t{race.playerData.moveData.Count} \t{race.bonusScore} \t{race.rank}/{race.totalPlayers} \t{race.timesLeft}\n");
                hasAnswered = true;
            });
            while (!hasAnswered) yield return NextFrame;
        }
        Application.Clipboard = log.ToString();
    }
}
