/*
 * Checks how texts break into lines, run from right to left, shrink to fit, take tags and follow
 * the language. The helper Text builds one text on a canvas of its own. Seen lays it out and turns
 * the result into a string with a bar between the lines, so that a test can compare it with what a
 * reader should see. Some tests first measure a phrase with PreferredWidth and make the box just
 * wide enough for it.
 */
namespace Engine.Tests.Canvas;

public class TextTests : Fresh
{
    static Text Text(string value, float width, float height, Action<Text>? change = null)
    {
        var o = Kit.Text("text", value, Theme.Body).Sized(width, height);
        change?.Invoke(o.Get<Text>()!);
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(o));
        return o.Get<Text>()!;
    }

    /// <summary>The lines of a text as they are drawn, from left to right.</summary>
    static string Seen(Text text)
    {
        // Setting is read only after Set has laid the text out for its box.
        text.Set(text.Rect.Size);
        var lines = new List<string>();
        // Each line is a range of letters. Sorting them by X gives the order on the screen, which
        // for Arabic differs from the order of writing. A letter's code is the form that is drawn,
        // so joined letters appear as their joined forms.
        foreach (var line in text.Setting.Lines)
            lines.Add(string.Concat(text.Setting.Letters[line.First..line.End].ToArray().OrderBy(l => l.X).Select(l => char.ConvertFromUtf32(l.Code))));
        return string.Join("|", lines);
    }

    /// <summary>
    /// The space at a break belongs to neither line. A word is split only if it has to be: ミノタウロス
    /// stays whole at a width of 120, but not at 90.
    /// </summary>
    [Theory]
    [InlineData("Room for six more animals", 165, "Room for six|more animals")]
    [InlineData("400\u00a0m to go", 100, "400\u00a0m|to go")]
    [InlineData("Stürmt 1,4-mal so schnell", 240, "Stürmt 1,4-mal|so schnell")]
    [InlineData("Land on five animals in one ride", 355, "Land on five|animals in one ride")]
    [InlineData("Now for the zebra. It has been very patient.", 460, "Now for the zebra.|It has been very patient.")]
    [InlineData("捕捉野生动物，飞行动物园", 155, "捕捉野生|动物，|飞行动物园")]
    [InlineData("这里会核对你的姓名和身份证号码", 350, "这里会核对你的|姓名和身份证号码")]
    [InlineData("青いドラゴン", 120, "青い|ドラゴン")]
    [InlineData("草原号が「山岳 3」に着くと開くよ。", 180, "草原号が|「山岳 3」に|着くと開くよ。")]
    [InlineData("1日 14時間", 85, "1日|14時間")]
    [InlineData("ミノタウロス", 120, "ミノタウロス")]
    [InlineData("ミノタウロス", 90, "ミノタ|ウロス")]
    [InlineData("見てメッセージを見て", 155, "見て|メッセージを|見て")]
    [InlineData("もっと動物をつかまえに行こう！", 350, "もっと動物を|つかまえに行こう！")]
    [InlineData("ユニコーン（あと3日）", 250, "ユニコーン|（あと3日）")]
    [InlineData("レベルごとにお礼をくれる", 290, "レベルごとに|お礼をくれる")]
    [InlineData("行こう\nもっと動物をつかまえに行こう！", 350, "行こう|もっと動物を|つかまえに行こう！")]
    [InlineData("one\ntwo", 300, "one|two")]
    public void Lines_break_where_a_reader_would_break_them(string value, float width, string lines) =>
        Assert.Equal(lines, Seen(Text(value, width, 200, t => (t.Wraps, t.Align) = (true, Anchor.Left))));

    [Fact]
    public void A_number_takes_a_word_along_to_its_line()
    {
        // The box holds the first three words but not the number. Filling the line would leave the
        // 3 alone below, so the break has to come one word earlier.
        float room = Text("Tame new animals:", 1000, 200).PreferredWidth + 1;
        Assert.Equal("Tame new|animals: 3", Seen(Text("Tame new animals: 3", room, 200, t => (t.Wraps, t.Align) = (true, Anchor.Left))));
    }

    [Fact]
    public void A_number_stays_with_what_it_counts()
    {
        // The box has room for the 7, so merely filling the line would part it from its seconds.
        float room = Text("Hold on for 7", 1000, 200).PreferredWidth + 1;
        Assert.Equal("Hold on for|7 seconds", Seen(Text("Hold on for 7 seconds", room, 200, t => (t.Wraps, t.Align) = (true, Anchor.Left))));
    }

    [Fact]
    public void The_space_before_a_French_sign_makes_no_second_word()
    {
        // Only the last word and its sign do not fit. If the no-break space made two words of
        // them, they could stand alone below; as one word they must draw "autres, ou" down with
        // them.
        float room = Text("Contourne les autres, ou", 1000, 200).PreferredWidth + 1;
        Assert.Equal("Contourne les|autres, ou saute\u00a0!", Seen(Text("Contourne les autres, ou saute\u00a0!", room, 200, t => (t.Wraps, t.Align) = (true, Anchor.Left))));
    }

    [Fact]
    public void No_word_is_left_alone_under_a_centred_text() =>
        Assert.Equal("Some things are|for older players", Seen(Text("Some things are for older players", 330, 200, t => t.Wraps = true)));

    [Fact]
    public void Arabic_runs_from_the_right_and_keeps_its_figures()
    {
        // Words take their places from the right, so the last one has the smallest X, while the
        // digits of 2026 keep their order. Brackets are mirrored, or the 5 would stand in )5(.
        string seen = Seen(Text("باب 2026 (5)", 400, 40));
        // The letters are joined: beh in its initial form, alef in its final form, and a single beh.
        Assert.Equal("(5) 2026 \ufe8f\ufe8e\ufe91", seen);
        // A fraction keeps its order, with and without other words.
        Assert.Equal("3 / 60 \ufe8f\ufe8e\ufe91", Seen(Text("باب 3 / 60", 400, 40)));
    }

    /// <summary>
    /// The language gives the sentence its direction, not the first letter. The German one begins
    /// with an Arabic name and still runs from the left; the Arabic one begins with Pip and still
    /// runs from the right.
    /// </summary>
    [Theory]
    [InlineData("de", "باب sagt danke!", "\ufe8f\ufe8e\ufe91 sagt danke!")]
    [InlineData("ar", "Pip: باب!", "!\ufe8f\ufe8e\ufe91 :Pip")]
    [InlineData("ar", "باب Pip 27: باب", "\ufe8f\ufe8e\ufe91 :Pip 27 \ufe8f\ufe8e\ufe91")]
    public void A_name_in_other_letters_does_not_turn_its_sentence_round(string language, string value, string seen)
    {
        Texts.Language = language;
        Assert.Equal(seen, Seen(Text(value, 400, 40)));
    }

    /// <summary>
    /// A slash has no direction of its own. If the first one took that of the sentence, it would be
    /// drawn to the right of home/pip.
    /// </summary>
    [Theory]
    [InlineData("باب $3.99", "$3.99 \ufe8f\ufe8e\ufe91")]
    [InlineData("باب: /home/pip", "/home/pip :\ufe8f\ufe8e\ufe91")]
    public void Prices_and_paths_in_Arabic_begin_with_their_sign(string value, string seen)
    {
        Texts.Language = "ar";
        Assert.Equal(seen, Seen(Text(value, 400, 40)));
    }

    [Fact]
    public void Lines_of_Arabic_begin_below_each_other_at_the_right()
    {
        var text = Text("باب كبير\nباب", 400, 80, t => t.Align = Anchor.Left);
        text.Set(text.Rect.Size);
        var (longer, shorter) = (text.Setting.Lines[0], text.Setting.Lines[1]);
        // The lines share their right edge, although the block stands at the left: the longer one
        // has no indent, and the shorter one is indented by what it lacks in width.
        Assert.Equal(0, text.Setting.Indent(longer, 16, 0));
        Assert.Equal(longer.Width, text.Setting.Indent(shorter, 16, 0) + shorter.Width, 3);
    }

    [Theory]
    [InlineData("حسنًا", "حسنا", '\u064b')]
    [InlineData("أهلًا بك", "أهلا بك", '\u064b')]
    [InlineData("عُثر", "عثر", '\u064f')]
    public void A_vowel_mark_does_not_part_an_Arabic_word(string marked, string plain, char mark)
    {
        string seen = Seen(Text(marked, 400, 40));
        Assert.Contains(mark, seen);
        // Without its mark the word must equal the plain one, form by form, which shows that the
        // letters on both sides of the mark are still joined.
        Assert.Equal(Seen(Text(plain, 400, 40)), seen.Remove(seen.IndexOf(mark), 1));
    }

    /// <summary>Spoken texts appear letter by letter. The rest of the text is there already, but invisible.</summary>
    [Fact]
    public void A_tag_does_not_part_an_Arabic_word()
    {
        const string words = "مرحبًا كبير";
        // The tag is tried at each place inside the text, also beside the vowel mark and the
        // space. Both parts always have at least one letter.
        for (int i = 1; i < words.Length; i++)
            Assert.Equal(Seen(Text(words, 400, 40)), Seen(Text($"{words[..i]}<color=#00000000>{words[i..]}</color>", 400, 40)));
    }

    [Fact]
    public void Words_that_do_not_fit_grow_smaller_down_to_half()
    {
        var text = Text("A rather long title", 120, 40);
        // The full size is 25 and half of it 12.5. The upper limit of 24 makes sure that the text
        // did shrink.
        Assert.InRange(text.FittedSize, 12.5f, 24);
        Assert.True(text.PreferredWidth > 120);
        text.BestFit = false;
        Assert.Equal(25, text.FittedSize);
    }

    [Fact]
    public void Tags_colour_and_enlarge_a_part()
    {
        var text = Text("a<color=#ff0000>b<size=50>c</size></color><d", 400, 60);
        // The last < opens no complete tag, so it stays as a letter. The tags themselves leave no
        // letters, which makes c number 2 and this sign number 3.
        Assert.Equal("abc<d", Seen(text));
        var letters = text.Setting.Letters;
        // A scale is relative to the text's own size: 50 / 25 = 2. No colour is null, before the
        // tag as well as after its end.
        Assert.Equal((null, Colour.Hex("ff0000"), 1f, 2f, null),
            (letters[0].Colour, letters[1].Colour!.Value, letters[1].Scale, letters[2].Scale, letters[3].Colour));
    }

    [Fact]
    public void A_text_follows_the_players_language()
    {
        Texts.Language = "en";
        var text = Text("", 400, 40, t => t.Term = "complete");
        string english = text.Value;
        Texts.Language = "ru";
        // The term is not set again, so Value itself has to follow the change of language.
        Assert.NotEqual(english, text.Value);
        Assert.Equal(Texts.Get("complete"), text.Value);
    }
}
