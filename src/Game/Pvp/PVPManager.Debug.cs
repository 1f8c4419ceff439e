using System.Text;
using System.Text.RegularExpressions;

namespace Trovano;

// Settings for developers. They are saved on the device, not with the player.
public sealed partial class PVPManager
{
    const string Prefix = "PVPManager_";

    /// <summary>Sends races, clans and friends to the server for trying out new things. A change starts the game anew.</summary>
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

    /// <summary>Rivals come from files on this device, where each race then saves itself.</summary>
    public static bool DebugPlayWithLocalData { get => IsSet(nameof(DebugPlayWithLocalData)); set => Set(nameof(DebugPlayWithLocalData), value); }

    /// <summary>The server for trying things out adds 100 points to each result.</summary>
    public static bool DebugPlayWithMoreScore { get => IsSet(nameof(DebugPlayWithMoreScore)); set => Set(nameof(DebugPlayWithMoreScore), value); }

    /// <summary>The lane on which every race starts; below 0 it is drawn.</summary>
    public static int DebugLockTrack
    {
        get => Preferences.GetInt(Prefix + nameof(DebugLockTrack), -1);
        set => Preferences.SetInt(Prefix + nameof(DebugLockTrack), value);
    }

    static bool IsSet(string name) => Preferences.GetInt(Prefix + name) != 0;
    static void Set(string name, bool value) => Preferences.SetInt(Prefix + name, value ? 1 : 0);

    /// <summary>Deletes the races that are saved on this device, and the picture of the last one.</summary>
    public static void DebugClearLocalData()
    {
        Files.Delete(PVPRecordController.PICTURE_FILENAME);
        foreach (var scene in PVPSceneData.ReadAll())
            for (int lane = 0; lane < RivalBook.Lanes; lane++) Files.Delete(LocalRace(scene.name, lane));
    }

    /// <summary>Downloads every race whose address is in the text, and copies a table of what is odd about them to the clipboard.</summary>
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
