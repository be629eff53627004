namespace Lantern.Rooms;

/// <summary>The guest room. The guest is still in it.</summary>
partial class ep1_guestRoom
{
    static readonly Pose seated = new(74, -2, 14, new(46, 0), new(56, 0), new(40, -104), new(46, -100));

    protected override void Build()
    {
        Mood = Moods.Mist;
        Lit(1190, 330, 950, .72f);
        Floor();
        Wall(Cover.Paper, 150);
        Doorway<ep1_firstFloorCorridor>(280);
        Doorway<ep1_storageRoom>(1680);
        Hang(800, 470, SashWindow(170, 270));
        Hang(800, 520, Planks(250)).Size(.78f);
        Hang(1440, 330, Landscape(170, 9));
        Tunnel("110,615 110,80 1810,80 1810,615", 3, 1.5f, .34f);

        // her back is turned
        At(1215, 655, Vanity());
        At(1150, 698, Stool().Sized(.9f)).Flat();
        var anna = At(1150, 700, People.Anna.Draw(seated, away: true), "gfx_anna");
        anna.Hot("INT_ANNA", new ep1_guestroom_inspect_anna_Component(), new ep1_guestroom_anna_react_Component { LookAt = anna });
        var fall = Point(1290, 752, "HAIRPIN").Moves("Hairpin_Fall", .7f, -120, -230, back: true);
        var pin = At(1290, 752, Items.Hairpin().Sized(.5f), "HAIRPIN_GFX").Flat().Hidden();
        pin.PickUp("INV_HAIRPIN").Object.SetParent(fall);

        // what she was paid to read
        At(560, 660, Bed());
        At(800, 690, Items.Book().Sized(.5f))
            .Flat()
            .Hot("INT_GUEST_DIARY", new ep1_guestroom_diary_1_Component { SENTENCE = "GUEST_DIARY_SAY", PAPER_SENTENCE = "GUEST_DIARY" });
        At(430, 772, Note())
            .Flat()
            .Size(1.5f)
            .Hot(
                "INT_GUEST_CONTRACT",
                new ep1_guestroom_letter_1_Component
                {
                    SENTENCE = "GUEST_CONTRACT_SAY",
                    PAPER_SENTENCE = "GUEST_CONTRACT_PAGE_1",
                    PAPER_SENTENCE2 = "GUEST_CONTRACT_PAGE_2",
                }
            );
        At(960, 790, Items.Letter().Sized(.5f))
            .Flat()
            .Hot("INT_GUEST_INVITATION", new ep1_guestroom_letter_2_Component { SENTENCE = "GUEST_INVITATION_SAY", PAPER_SENTENCE = "GUEST_INVITATION" });
        At(1520, 770, Note())
            .Flat()
            .Size(1.5f)
            .Flip()
            .Hot(
                "INT_GUEST_SISTER",
                new ep1_guestroom_letters_Component
                {
                    SENTENCE = "GUEST_SISTER_SAY",
                    PAPER_SENTENCE = "GUEST_SISTER_PAGE_1",
                    PAPER_SENTENCE2 = "GUEST_SISTER_PAGE_2",
                    SECOND_PAGE = true,
                }
            );

        Front(1830, 1120, Vanity()).Size(1.35f);
        Plays(new ep1_room_guestroom_good_Component { Spawnpoints = Spawns });
    }
}
