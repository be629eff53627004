namespace Lantern.Rooms;

/// <summary>The guest room. The guest is still in it.</summary>
public sealed class ep1_guestRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1200, 330, 1000, .8f);
        Floor();
        Wall(Cover.Stripes, 110);
        Doorway<ep1_firstFloorCorridor>(330);
        Stand(1610, PlankDoor(150, 430)).LeadsTo<ep1_storageRoom>(PlankDoor(150, 430, open: true));

        // she asked for a room without a view
        Hang(760, 430, SashWindow(200, 320));
        Hang(760, 505, Planks(270).Put(Planks(270), 0, 58, flip: true)).Size(.9f).Tone(.16f);
        Hang(1010, 250, Landscape(150, 9));
        NestedFrames("200,615 200,230 420,70 1500,70 1720,230 1720,615", 4, 1.6f, .36f);
        Shaft("700,300 830,292 1290,760 1060,800", .3f);
        Particles(980, 520, Weather.Motes(500, 420));
        At(690, 680, IronBed());
        At(1420, 640, FoldingScreen()).Size(.85f);
        At(960, 645, Suitcase());

        // her back is turned
        At(1220, 668, Vanity()).Size(1.2f).Flip();
        At(1070, 712, Chair().Sized(.82f)).Flat();
        var anna = At(1095, 714, People.Anna.Draw(Pose.Seated with { Nod = 16 }, away: true).Put(Items.Letter(), 64, 128, .5f, -16), "gfx_anna")
            .UsedFrom(1290, 730);
        anna.Hotspot("INT_ANNA", new ep1_guestroom_inspect_anna_Component(), new ep1_guestroom_anna_react_Component { LookAt = anna });
        var fall = Point(1010, 775, "HAIRPIN").Moves("Hairpin_Fall", .5f, 80, -320, back: true);
        var pin = At(1010, 775, Items.Hairpin().Tipped(-40).Sized(.7f), "HAIRPIN_GFX").Flat().UsedFrom(910, 779).Hidden();
        pin.PickUp("INV_HAIRPIN").Object.SetParent(fall);

        // what she was paid to read
        Paper(820, 730, Books(2, 5))
            .Hotspot("INT_GUEST_DIARY", new ep1_guestroom_diary_1_Component { SENTENCE = "GUEST_DIARY_SAY", PAPER_SENTENCE = "GUEST_DIARY" });
        Paper(720, 800, Note().Sized(1.5f))
            .Hotspot("INT_GUEST_INVITATION", new ep1_guestroom_letter_2_Component { SENTENCE = "GUEST_INVITATION_SAY", PAPER_SENTENCE = "GUEST_INVITATION" });
        Paper(500, 760, Note().Put(Note(), 16, 5).Sized(1.5f))
            .Hotspot(
                "INT_GUEST_CONTRACT",
                new ep1_guestroom_letter_1_Component
                {
                    SENTENCE = "GUEST_CONTRACT_SAY",
                    PAPER_SENTENCE = "GUEST_CONTRACT_PAGE_1",
                    PAPER_SENTENCE2 = "GUEST_CONTRACT_PAGE_2",
                }
            );
        Paper(1520, 785, Note().Sized(1.5f))
            .Flip()
            .Hotspot(
                "INT_GUEST_SISTER",
                new ep1_guestroom_letters_Component
                {
                    SENTENCE = "GUEST_SISTER_SAY",
                    PAPER_SENTENCE = "GUEST_SISTER_PAGE_1",
                    PAPER_SENTENCE2 = "GUEST_SISTER_PAGE_2",
                    SECOND_PAGE = true,
                }
            );

        Front(1830, 1140, Washstand()).Size(1.7f);
        Front(0, 0, Cobweb(340));
        Runs(new ep1_room_guestroom_good_Component { Spawnpoints = Spawns });
    }

    /// <summary>He kneels beside it.</summary>
    ObjectBuilder Paper(float x, float y, Cut look) => At(x, y, look).Flat().UsedFrom(x - 90, y + 4);
}
