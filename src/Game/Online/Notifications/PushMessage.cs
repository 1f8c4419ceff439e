/*
 * Maps the number of each reminder to its text keys and report names. The table is built once and
 * can't change afterwards. Numbers that share a pattern, such as 1 and 2, have the same report
 * names, so those names alone can't tell them apart.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>A kind of reminder: its texts, and its names in reports when it is sent and when it brings the player back.</summary>
sealed record PushMessage(string Title, string Text, string Sent = "", string Clicked = "")
{
    public static readonly FrozenDictionary<int, PushMessage> All = new Dictionary<int, PushMessage>
    {
        [1] = Usual(3), [2] = Usual(3), [3] = Usual(1), [4] = Usual(2), [10] = Usual(4), [11] = Usual(4), [12] = Usual(4),
        [5] = OfAnEvent(5), [6] = OfAnEvent(6), [7] = OfAnEvent(7), [8] = OfAnEvent(8),
        [13] = new("WeeklyEventTitle", ""), [14] = new("WeeklyEventTitle", ""), [15] = new("WeeklyEventTitle", ""),
        [16] = new("Newbie_Battle_pass_Push_Title", "Newbie_Battle_pass_Push_Desc", "notificationMessage_newbp", "notificationMessage_newbp"),
    }.ToFrozenDictionary();

    /// <summary>
    /// Usual(3) gives "notificationMessage3_new" as text and sent name, but "notificationMessage3"
    /// as clicked name, which keeps the two reports distinct.
    /// </summary>
    static PushMessage Usual(int number) =>
        new($"notificationTitle{number}_new", $"notificationMessage{number}_new", $"notificationMessage{number}_new", $"notificationMessage{number}");
    static PushMessage OfAnEvent(int number) =>
        new($"notificationTitle{number}", $"notificationMessage{number}", $"notificationMessage{number}", $"notificationMessage{number}");
}
