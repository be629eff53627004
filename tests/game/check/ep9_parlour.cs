using static Lantern.Art.DoorsAndWindows;
using static Lantern.Art.Furniture;

namespace Lantern.Rooms;

/// <summary>A sound little room into which one mistake is built.</summary>
public sealed class ep9_parlour(string mistake = "") : RoomScene
{
    /// <summary>Each mistake under the complaint that it must raise.</summary>
    static readonly Dictionary<string, Action<ep9_parlour>> mistakes = new()
    {
        ["two objects are called INT_CHAIR"] = room => room.At(1200, 700, Chair()).Hotspot("INT_CHAIR"),
        ["ep9_parlour_wrong got nothing for wp"] = PlayWrong,
        ["names INT_NOBODY, which no room of ep9 has"] = PlayWrong,
        ["needs GFX_NOWHERE here"] = PlayWrong,
        ["needs something below Room"] = PlayWrong,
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
        ["needs a SpriteWrapper on Room"] = PlayWrong,
        ["lays the floor FS_CLOUD"] = PlayWrong,
        ["needs GFX_GHOST here"] = PlayWrong,
        ["names GFX_LOST, which no room of ep9 has"] = PlayWrong,
        ["names the item INV_THIRD"] = PlayWrong,
        ["QEV_interactive_inspect got nothing for SENTENCE"] = room => room.At(1200, 700, Chair()).Hotspot("INT_MUTE", new QEV_interactive_inspect_Component()),
        ["waits for Node_ReactEvent, which Room cannot raise"] = PlayWrong,
        ["the entry from ep9_next is not on the walk map"] = room => room.Spawn<ep9_next>(960, 100),
        ["INT_FAR cannot be reached"] = room =>
        {
            room.Obstacle("", "1300,500 1400,500 1400,900 1300,900");
            room.At(1600, 700, Chair()).Hotspot("INT_FAR");
        },
        ["INT_CHAIR is covered by others"] = room => room.At(900, 701, Covered(500, 500)).Hotspot("INT_SHEET"),
        ["ep9_next has no entry from here"] = room => room.Stand(1400, PanelDoor()).LeadsTo<ep9_next>(),
        ["waits for Node_DoorLocked, which DOOR_PARLOUR_NEXT cannot raise"] = room =>
            room.Stand(1400, PanelDoor()).LeadsTo<ep9_next>().With(new ep9_parlour_wrong_Component { wp = null! }),
        ["GFX_CHAIR remembers in several rooms at once: ep9_parlour, ep9_next"] = room => room.At(1200, 700, Chair(), "GFX_CHAIR"),
        ["GFX_HIDDEN starts hidden, and no graph shows it"] = room => room.At(1200, 700, Chair(), "GFX_HIDDEN").Hidden(),
    };

    public static TheoryData<string> Complaints => [.. mistakes.Keys];

    protected override void Build()
    {
        Floor();
        LeftEdge.Exits<ep9_other>();
        At(900, 700, Chair()).Hotspot("INT_CHAIR", new ep9_parlour_right_Component());
        At(500, 700, Chair(), "GFX_SEAT_2").Hidden();
        if (mistake != "")
            mistakes[mistake](this);
    }

    static void PlayWrong(ep9_parlour room) => room.Runs(new ep9_parlour_wrong_Component { wp = null! });
}

/// <summary>A written room without an entry.</summary>
public sealed class ep9_next : RoomScene
{
    protected override void Build()
    {
        Floor();
        At(1200, 700, Chair(), "GFX_CHAIR");
    }
}

public sealed class ep9_other : RoomScene;

/// <summary>Nobody carries anything there.</summary>
public sealed class ep9_items : ItemCatalogue
{
    protected override void Build() { }
}
