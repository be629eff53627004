/*
 * Builds a tiny episode of four rooms in which a single chosen mistake can be planted for the
 * checks to find. The key of a mistake is the very complaint it must raise, so one table serves as
 * test data and as the recipe. With makes the rooms and hands the chosen key to the parlour, whose
 * Build first lays out the sound room and then applies the mistake to it. Many keys share
 * PlayWrong, because one faulty graph raises many complaints.
 */
using static Lantern.Art.DoorsAndWindows;
using static Lantern.Art.Furniture;

namespace Lantern.Rooms;

/// <summary>A sound little room into which one mistake is built.</summary>
public sealed class ep9_parlour(string mistake = "") : RoomScene
{
    /// <summary>
    /// Open to the other rooms because ep9_next lists the same template in its own cast.
    /// </summary>
    internal static readonly CharacterTemplate Guest = new("guest", "Guest", People.Varaza);
    /// <summary>
    /// The sound room places him once, so the mistake that places him again makes two characters of
    /// one name.
    /// </summary>
    static readonly CharacterTemplate porter = new("porter", "Porter", People.Zavavir);

    /// <summary>Each mistake under the complaint that it must raise.</summary>
    static readonly Dictionary<string, Action<ep9_parlour>> mistakes = new()
    {
        ["two objects are called INT_CHAIR"] = room => room.At(1200, 700, Chair()).Hotspot("INT_CHAIR"),
        ["ep9_parlour_wrong got nothing for wp"] = PlayWrong,
        ["names INT_NOBODY, which no room of ep9 has"] = PlayWrong,
        ["needs GFX_NOWHERE here"] = PlayWrong,
        ["needs something below Stray"] = PlayWrong,
        ["loads ep9_nowhere, which the build has not"] = PlayWrong,
        ["spawns nobody, who is not in the cast"] = PlayWrong,
        ["calls for Nobody, whom nobody plays"] = PlayWrong,
        ["names the item INV_NOTHING, which ep9 has not"] = PlayWrong,
        ["plays the sound FX_NOTHING, which ep9 has not"] = PlayWrong,
        ["plays the song MUSIC_NOTHING, which ep9 has not"] = PlayWrong,
        ["plays INT_CHAIR/Dance, which that object has not"] = PlayWrong,
        ["plays INT_CHAIR/Rock, which that object has not"] = PlayWrong,
        ["sets INT_CHAIR/Broken, which that object does not keep"] = PlayWrong,
        ["asks the player for Somersault, which he has not learnt"] = PlayWrong,
        ["needs a Label on INT_CHAIR"] = PlayWrong,
        ["needs a SpriteWrapper on Stray"] = PlayWrong,
        ["lays the floor FS_CLOUD"] = PlayWrong,
        ["needs GFX_GHOST here"] = PlayWrong,
        ["names GFX_LOST, which no room of ep9 has"] = PlayWrong,
        ["names the item INV_THIRD"] = PlayWrong,
        ["QEV_interactive_inspect got nothing for SENTENCE"] = room => room.At(1200, 700, Chair()).Hotspot("INT_MUTE", new QEV_interactive_inspect_Component()),
        ["waits for Node_ReactEvent, which Stray cannot raise"] = PlayWrong,
        ["the entry from ep9_next is not on the walk map"] = room => room.Spawn<ep9_next>(960, 100),
        ["INT_FAR cannot be reached"] = room =>
        {
            // The obstacle is a wall from x 1300 to 1400, and the chair at 1600 stands behind it,
            // cut off from the rest of the room.
            room.Obstacle("", "1300,500 1400,500 1400,900 1300,900");
            room.At(1600, 700, Chair()).Hotspot("INT_FAR");
        },
        ["INT_CHAIR is covered by INT_SHEET"] = room => room.At(900, 701, Covered(500, 500)).Hotspot("INT_SHEET"),
        ["ep9_next has no entry from here"] = room => room.Stand(1400, PanelDoor()).LeadsTo<ep9_next>(),
        ["waits for Node_DoorLocked, which DOOR_PARLOUR_NEXT cannot raise"] = room =>
            room.Stand(1400, PanelDoor()).LeadsTo<ep9_next>().With(new ep9_parlour_wrong_Component { wp = null! }),
        ["GFX_CHAIR remembers in several rooms at once: ep9_next, ep9_parlour"] = room => room.At(1200, 700, Chair(), "GFX_CHAIR"),
        ["GFX_HIDDEN starts hidden, and no graph shows it"] = room => room.At(1200, 700, Chair(), "GFX_HIDDEN").Hidden(),
        ["INT_CHAIR is covered by INT_LATER"] = room => room.At(900, 701, Covered(500, 500)).Hotspot("INT_LATER").Hidden(),
        ["DOOR_PARLOUR_OTHER is covered by INT_CURTAIN"] = room =>
        {
            // Curtain and door stand at the same place, so the curtain hides the door although it
            // is added first.
            room.Stand(1400, Covered(400, 600)).Hotspot("INT_CURTAIN");
            room.Stand(1400, PanelDoor()).LeadsTo<ep9_other>();
        },
        ["two characters are called Porter"] = room => room.Person(1300, 700, porter),
        ["two speakers are called Porter"] = room => room.At(1300, 700, Chair()).Talks("Porter", "ep9_porter"),
        ["waits for the text over FT_SIGN, which never hides"] = PlayWrong,
        ["waits for an animation of GFX_SEAT_2 before it shows it"] = PlayWrong,
        ["waits for an animation of INT_CHAIR, which it has just hidden"] = PlayWrong,
        ["waits for an animation of GFX_ASLEEP, which stays hidden"] = PlayWrong,
        ["a member of GRP_SEATS has no name"] = PlayWrong,
        ["INT_SKYLIGHT is out of reach in the dark"] = PlayWrong,
    };

    /// <summary>
    /// Hands every key to a theory, so a new entry in the table becomes a new case without further
    /// work.
    /// </summary>
    public static TheoryData<string> Complaints => [.. mistakes.Keys];

    /// <summary>
    /// Guest is listed here but Build does not place him, and the test of talks relies on that
    /// difference.
    /// </summary>
    public override IReadOnlyList<CharacterTemplate> Cast => [Guest];

    /// <summary>The whole little episode.</summary>
    public static CheckedGame With(string mistake, bool offered = false)
    {
        // Only the parlour receives the mistake; the other rooms are built the same for each case,
        // so a complaint about them comes from how the parlour refers to them.
        RoomScene[] rooms = [new ep9_next(), new ep9_parlour(mistake), new ep9_other(), new ep9_closeUp()];
        // Without the offer the set is empty, and the episode counts as unfinished for the checks
        // that ask.
        return new([.. rooms.Select(room => room.Make(withPlaces: true))]) { Offered = offered ? new HashSet<string> { "ep9" } : [] };
    }

    /// <summary>
    /// The mistake comes last, since several of them need what stands here already, such as a
    /// second INT_CHAIR beside the first. An unknown key throws, so a misspelt mistake cannot pass
    /// for a sound room.
    /// </summary>
    protected override void Build()
    {
        Floor();
        LeftEdge.Exits<ep9_other>();
        At(900, 700, Chair()).Hotspot("INT_CHAIR", new ep9_parlour_right_Component());
        At(500, 700, Chair(), "GFX_SEAT_2").Hidden();
        // The talk's name has to match the heading in the talk text, "ep9_porter", for its lines
        // to belong to this room.
        Person(300, 760, porter).Talks("ACT_PORTER", "ep9_porter").With(new ep9_parlour_porter_Component());
        Stand(1750, PanelDoor()).LeadsTo<ep9_closeUp>();
        if (mistake != "")
            mistakes[mistake](this);
    }

    /// <summary>
    /// Sets out what the faulty graph's complaints are about: a sign, a group whose member has no
    /// name, a chair that stays hidden and one hung high up. The graph itself sits on Stray with wp
    /// left null, which is a complaint of its own.
    /// </summary>
    static void PlayWrong(ep9_parlour room)
    {
        room.Text(900, 300, name: "FT_SIGN");
        room.Group("GRP_SEATS", room.At(1200, 700, Chair()));
        room.At(1300, 700, Chair(), "GFX_ASLEEP").Hidden();
        room.Hang(700, 120, Chair()).Hotspot("INT_SKYLIGHT");
        room.Point(700, 700, "Stray").With(new ep9_parlour_wrong_Component { wp = null! });
    }
}

/// <summary>A written room without an entry.</summary>
public sealed class ep9_next : RoomScene
{
    public override IReadOnlyList<CharacterTemplate> Cast => [ep9_parlour.Guest];

    protected override void Build()
    {
        Floor();
        // Harmless alone; once a mistake gives the parlour a GFX_CHAIR too, the two rooms share
        // one remembered name.
        At(1200, 700, Chair(), "GFX_CHAIR");
        Runs(new ep9_room_next_Component());
    }
}

/// <summary>Nobody is in it, so it needs no entry.</summary>
public sealed class ep9_closeUp : CloseUp
{
    /// <summary>
    /// Leads back to the parlour, whose door at 1750 opens here.
    /// </summary>
    protected override void Build() => WayBack<ep9_parlour>();
}

/// <summary>
/// Overrides nothing and so stands for a scene not yet written, while the parlour's left edge still
/// has somewhere to lead.
/// </summary>
public sealed class ep9_other : RoomScene;

/// <summary>Nobody carries anything there.</summary>
public sealed class ep9_items : ItemCatalogue
{
    /// <summary>
    /// Left empty on purpose of the checks: an item that a graph names, such as INV_NOTHING, is not
    /// to be found in this catalogue.
    /// </summary>
    protected override void Build() { }
}
