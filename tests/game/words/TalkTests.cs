namespace Lantern.Tests;

/// <summary>What is written as a screenplay is heard as written.</summary>
public sealed class TalkTests
{
    const string Porter = """
        == ep9_porter (9)
        event PORTER_LOOKS_UP
        if KNOWN, not OWES
          Porter 1: You again.
        else
          Porter 2: Name?
          set KNOWN
        = desk
        * Guest 3: A room.
          Porter 4: With or without?
          * Guest 5: With.
            go desk
          * 6: Shrug.
        * (once, if KNOWN) Guest 7: Any letters?
          Porter 8: They burn well.
          back
        * (if not KNOWN) Guest 9: Good night.
          end
        clear KNOWN
        """;

    [Theory]
    [InlineData("", "0 1", "[PORTER_LOOKS_UP]|Porter: Name?|A room. / Any letters?|Guest: A room.|Porter: With or without?|With. / Shrug.")]
    [InlineData(
        "KNOWN",
        "1 0 0 0 1",
        "[PORTER_LOOKS_UP]|Porter: You again.|A room. / Any letters?|Guest: Any letters?|Porter: They burn well.|A room.|Guest: A room.|Porter: With or without?|With. / Shrug.|Guest: With.|A room.|Guest: A room.|Porter: With or without?|With. / Shrug."
    )]
    [InlineData("KNOWN OWES", "0 1", "[PORTER_LOOKS_UP]|Porter: Name?|A room. / Any letters?|Guest: A room.|Porter: With or without?|With. / Shrug.")]
    public void A_conversation_runs_as_it_reads(string flags, string picks, string heard)
    {
        var book = TextDatabase.Read([("ep9/porter.talk", Porter)]);
        Assert.Empty(book.Complaints);
        var next = new Queue<int>(picks.Split(' ').Select(int.Parse));
        var talk = new Talk(book, "ep9", _ => next.Dequeue());
        talk.Flags.UnionWith(flags.Split(' '));

        Assert.True(talk.Hold("ep9_porter"));
        Assert.Equal(heard.Split('|'), talk.Heard);
        Assert.DoesNotContain("KNOWN", talk.Flags);
    }

    [Theory]
    [InlineData("Porter 1: Yes?\n  Porter 2: No.", "3 is indented")]
    [InlineData("Porter 1: Yes?\nnonsense", "3 is neither said")]
    [InlineData("Porter 1: Yes?\nPorter 1: No.", "3 EP9_T_1 is written already (ep9/t.talk:2)")]
    [InlineData("Porter: Yes?", "2 has no number yet")]
    [InlineData("Porter 10: Yes?", "2 has number 10")]
    [InlineData("back", "2 goes back, but nothing was offered")]
    [InlineData("Porter 1: Yes?\ngo away", "1 goes to away, which it has not")]
    [InlineData("Porter 1: Yes?\nend\nPorter 2: No.", "4 is never reached")]
    [InlineData("// nobody speaks", "1 ep9_t says nothing")]
    [InlineData("* (once) 1: Yes.\n  back\n* (if A) 2: No.", "2 can leave nothing to choose")]
    [InlineData("* 1: a\n* 2: b\n* 3: c\n* (if A) 4: d\n* (if not A) 5: e\n* (if B) 6: f", "2 can offer 5 choices")]
    [InlineData("Porter 1: Yes?\n= a\nif B\n  end\nset C\ngo a", "4 can go round for ever")]
    public void A_fault_is_named_with_its_line(string lines, string complaint)
    {
        var book = TextDatabase.Read([("ep9/t.talk", "== ep9_t (9)\n" + lines)]);
        Assert.Contains(book.Complaints, found => found.StartsWith("ep9/t.talk:" + complaint));
    }

    /// <summary>Saved games know choices by their numbers, translations know lines by them.</summary>
    [Fact]
    public void Numbers_survive_every_edit()
    {
        string[] written = ["== a", "Porter: Yes?", "* (once) Guest: One.", "* Leave.", "== b", "Porter: No."];
        string[] numbered = ["== a (3)", "Porter 1: Yes?", "* (once) Guest 2: One.", "* 3: Leave.", "== b (1)", "Porter 1: No."];
        Assert.Equal(numbered, Numbers.Give(written));
        Assert.Equal(numbered, Numbers.Give(numbered));

        // the heading remembers by itself
        Assert.Equal(["== a (3)", "* 3: Leave."], Numbers.Give(["== a", "* 3: Leave."]));

        // moved, reworded, and the last one replaced: its number is gone for good
        string[] edited = ["== a (3)", "* (if A) Guest 2: Another.", "* Stay.", "Porter 1: Well?"];
        Assert.Equal(["== a (4)", "* (if A) Guest 2: Another.", "* 4: Stay.", "Porter 1: Well?"], Numbers.Give(edited));
    }
}
