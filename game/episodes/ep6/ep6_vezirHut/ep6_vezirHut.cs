namespace Lantern.Rooms;

/// <summary>Vezir's boarded hut: a chair that faces a trapdoor, chalk on the floor, a letter on the table.</summary>
public sealed class ep6_vezirHut : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(960, 320, 1000, .8f);
        Floor();
        Wall(Cover.Planks);
        Hang(960, 460, SashWindow().Put(Planks(), 0, 40)).Hotspot("INT_HUT_WINDOW");
        var friend = Person(560, 660, Regulars.Rizadavu with { IsExtra = true }).Speaks();
        friend.Hotspot("INT_HUT_RIZADAVU");
        Clue(At(900, 700, Chair(), "GFX_HUT_CHAIR"), 1, "ep6_hut_chair", friend);
        Clue(At(1230, 740, Trapdoor(), "GFX_HUT_TRAPDOOR").Flat(), 2, "ep6_hut_trapdoor", friend, crouch: true);
        Clue(At(1620, 680, Table(240)).On(0, Items.Letter().Sized(.6f), "GFX_HUT_LETTER"), 3, "ep6_hut_letter", friend);
        Runs(
            new ep6_room_vezirHideout_Component
            {
                zizuvuraz_sp = Spawn<ep6_opening>(320, 740),
                BlackMate = BlackSheet("BlackMate").Fades("FadeIn_VezirHut", 2, 1, 0),
                FT1 = Line(340),
                FT2 = Line(450),
                FT3 = Line(560),
                FT4 = Line(670),
                IntervalBetweenSentence = 1.2f,
            }
        );
    }

    ObjectBuilder Line(float y) => ViewText(960, y, 48).Fades("FadeIn", 1, 0, 1).Fades("FadeOut", 1, 1, 0);

    /// <summary>Each has a group of its own, which is switched off when it has been seen.</summary>
    void Clue(ObjectBuilder thing, int number, string talk, ObjectBuilder friend, bool crouch = false) =>
        Group(
            $"CLUE_{number}",
            thing.Hotspot(
                $"INT_CLUE_{number}",
                new ep6_vezirHideout_clues_react_Component
                {
                    Dialog = talk,
                    Crouch = crouch,
                    LookAt_Zorozazo = friend,
                }
            )
        );
}
