using System.Text.Json.Nodes;

namespace Game.Tests.Social;

/// <summary>A player who is logged in to the game's server, and can join a clan.</summary>
public abstract class ClanGame : FreshGame
{
    protected static PVPManager Pvp => PVPManager.Instance;

    protected static void LogIn(string? start = null)
    {
        EnterTheZoo(start);
        Pvp.data.CreateID();
        Pvp.GetSeasonConfig(null);
        PlayUntil(Pvp.IsEnable, atMost: 5);
        Pvp.net.UpdatePlayerName("[en]Barnaby", null);
        PlayUntil(static () => Pvp.userData.playerName != "", atMost: 5);
    }

    /// <summary>A player with a pet has the clans' button.</summary>
    protected static void LogInWithAPet()
    {
        LogIn("late");
        AnswerGreetings();
        EvolutionManager.Instance.CurrentAnimalId = AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.animalVariantsMeta[0].id;
        Pvp.data.TutorialStep = 2;
    }

    /// <summary>Asks the server for something for which the game may have no screen.</summary>
    protected static JsonNode Ask(string action, params object?[] data)
    {
        ResponseDataBase? reply = null;
        NetworkConnection.StartRequest(PVPNetController.CreateRequestKV(action, data), answer => reply = answer);
        PlayUntil(() => reply is not null, atMost: 5);
        Assert.True(reply!.IsSuccess, $"{action}: {reply.code} {reply.GetStrData()}");
        return reply.data!;
    }

    /// <summary>Joins the first clan that has room, and waits until its leader has said yes.</summary>
    protected static void JoinAClan()
    {
        Ask("requestToJoinClan", "clanId", (int)Ask("getPlayerClanInfo")["list"]![0]!["clanId"]!);
        Pass(TimeSpan.FromSeconds(81));
        RefreshClan();
        Assert.True(Pvp.userData.ClanId > 0);
    }

    protected static void RefreshClan()
    {
        bool known = false;
        Pvp.clanNetController.GetPlayerClanInfoList(_ => known = true);
        PlayUntil(() => known, atMost: 5);
        known = !ClanMissionController.IsMissionAvailbale();
        Pvp.clanMissionController.GetMissionData(_ => known = true, force: true);
        PlayUntil(() => known, atMost: 5);
    }

    protected static void TakeTheServerAway(bool away) => PublisherLink.Publisher.Rules.GameServer = away ? "https://nowhere.example/" : "";

    protected static List<GameObject> ChildrenOf(GameObject parent)
    {
        var children = new List<GameObject>();
        foreach (var child in parent.Children) children.Add(child);
        return children;
    }

    protected static string Toast() => Scene.First<UIToast>() is { } toast ? toast.toast.Value : "";
}
