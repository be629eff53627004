namespace Lantern.Rooms;

/// <summary>The guest room: moonlight falls in slices through the boards, on a woman before a great blind mirror.</summary>
public sealed class ep1_guestRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Ep1GuestRoom.Sliced;
        Depth(back: 620, far: .64f, near: .98f, vanishing: 900, tone: .08f);
        Backlight(560, 300, 1200, .05f);
        Paving(Ground.Boards, "760,620 1980,740 1980,1080 -60,1080 -60,800", .44f, .26f, turn: -30);
        var outer = WallAlong("760,620 -60,800", 900, .26f, .5f, Cover.Stripes, wainscot: 110);
        var inner = WallAlong("760,620 1980,740", 900, .5f, .4f, Cover.Stripes, wainscot: 110);
        Murk(1000, 480, 1150, .85f);

        // she asked for a room without a view; the moon gets in by the slice
        Shine(outer, .25f, 190, Ep1GuestRoom.BoardedWindow(), reach: 1.3f, aside: -.3f, power: .7f);
        for (var gap = 0; gap < 5; gap++)
            Ray($"600,{150 + gap * 70} 600,{172 + gap * 70} {1760 - gap * 190},{720 + gap * 14} {1900 - gap * 190},{700 + gap * 14}", .36f, .1f);
        Particles(980, 480, Weather.Motes(600, 420));
        Gleam(1230, 380, 760, 820, .4f);
        Gleam(360, 600, 460, 620, .45f, warm: true);
        Gleam(1600, 560, 400, 560, .3f);
        Hang(outer, .25f, 190, Ep1GuestRoom.BoardedWindow()).UsedFrom(760, 680).Hotspot("INT_BOARDED_WINDOW").Refuses(("INV_HAMMER", "BOARDS_WITH_TOOL"));
        Doorway<ep1_firstFloorCorridor>(outer, .78f).UsedFrom(370, 752);
        Hang(inner, .86f, 0, new Cut().Put(PlankDoor(150, 430), flip: true))
            .UsedFrom(1620, 736)
            .LeadsTo<ep1_storageRoom>(Slanted(inner, .86f, 0, new Cut().Put(PlankDoor(150, 430, open: true), flip: true)));

        // her back is turned
        At(1230, 700, Ep1GuestRoom.BlindMirror())
            .Within("1230,150 1370,240 1380,420 1230,450 1080,420 1090,240")
            .UsedFrom(1430, 740)
            .Hotspot("INT_BLIND_MIRROR")
            .Refuses(("INV_HAMMER", "HAMMER_ON_BLIND_MIRROR"));
        At(850, 650, Suitcase().Muted()).UsedFrom(900, 690).Hotspot("INT_SUITCASE");
        At(1130, 742, Chair().Sized(.82f)).Flat();
        var anna = At(1155, 744, People.Anna.Draw(Pose.Seated with { Nod = 16 }, away: true).Put(Items.Letter(), 64, 128, .5f, -16), "gfx_anna")
            .UsedFrom(1350, 756);
        anna.Hotspot("INT_ANNA", new ep1_guestroom_inspect_anna_Component(), new ep1_guestroom_anna_react_Component { LookAt = anna })
            .Refuses(
                ("INV_ROSARY", "ROSARY_WITH_ANNA"),
                ("INV_HAIRPIN", "HAIRPIN_WITH_ANNA"),
                ("INV_DISC", "DISC_WITH_ANNA"),
                ("INV_RAG", "RAG_WITH_ANNA"),
                ("INV_RAG_WITH_THINNER", "RAG_WITH_ANNA")
            );
        var fall = Point(1060, 800, "HAIRPIN").Moves("Hairpin_Fall", .5f, 80, -320, back: true);
        var pin = At(1060, 800, Items.Hairpin().Tipped(-40).Sized(.9f), "HAIRPIN_GFX").Flat().UsedFrom(960, 804).Hidden();
        pin.PickUp("INV_HAIRPIN").Object.SetParent(fall);

        // what she was paid to read
        Paper(940, 730, Ep1GuestRoom.Diary())
            .Hotspot("INT_GUEST_DIARY", new ep1_guestroom_diary_1_Component { SENTENCE = "GUEST_DIARY_SAY", PAPER_SENTENCE = "GUEST_DIARY" });
        Paper(790, 800, Ep1GuestRoom.Sheet())
            .Hotspot("INT_GUEST_INVITATION", new ep1_guestroom_letter_2_Component { SENTENCE = "GUEST_INVITATION_SAY", PAPER_SENTENCE = "GUEST_INVITATION" });
        Paper(560, 752, Ep1GuestRoom.Sheet().Put(Ep1GuestRoom.Sheet(), 24, 8))
            .Hotspot(
                "INT_GUEST_CONTRACT",
                new ep1_guestroom_letter_1_Component
                {
                    SENTENCE = "GUEST_CONTRACT_SAY",
                    PAPER_SENTENCE = "GUEST_CONTRACT_PAGE_1",
                    PAPER_SENTENCE2 = "GUEST_CONTRACT_PAGE_2",
                }
            );
        Paper(1500, 806, Ep1GuestRoom.Sheet())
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

        Front(1900, 1000, Washstand().Silhouette()).Size(1.2f);
        Walk = "770,644 1780,744 1700,835 140,835 200,770";
        Front(0, 0, Cobweb(340));
        Runs(new ep1_room_guestroom_good_Component { Spawnpoints = Spawns });
    }

    /// <summary>He kneels beside it.</summary>
    ObjectBuilder Paper(float x, float y, Cut look) => At(x, y, look).Flat().UsedFrom(x - 90, y + 4);
}
