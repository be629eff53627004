namespace Lantern.Rooms;

/// <summary>Between two dark cliffs of books a nave of shelves runs back to an empty lectern, and all its chairs are kept with feathers.</summary>
public sealed class ep3_bookstoreLectureRoom : RoomScene
{
    /// <summary>What hangs has the size of the far wall, and this door is much nearer.</summary>
    const float DoorSize = 2.5f;

    protected override void Build()
    {
        Mood = Moods.Baize;
        Depth(back: 500, far: .3f, near: .86f, vanishing: 1200, tone: .3f);
        Backlight(1200, 330, 1300, .2f);
        Nave();
        Mass(.3f, "-9,-9 800,-9 800,750 -9,750", low: .5f, Cover.Panels);
        Mass(.2f, "1620,-9 1929,-9 1929,750 1620,750", low: .5f, Cover.Panels);
        Mass(.5f, "30,-9 540,-9 540,730 30,730", low: .84f);
        Paste(680, 280, Stacks(300, 4, 9).Muted(), .1f, .72f);
        Paste(1780, 250, Stacks(420, 4, 2).Muted(), .06f, .72f);
        Paving(Ground.Boards, "0,750 1920,750 1920,1080 0,1080", .66f, .4f);
        Walk = "60,756 1860,756 1860,835 60,835";

        LitWay<ep3_bookstoreReception>(680, 750, Lancet(220, 560));
        Spot("860,480 1380,480 1380,720 860,720").UsedFrom(1190, 770).Hotspot("INT_LECTURE_CHAIRS");
        var bookseller = Person(1500, 766, Ep3Cast.bookseller, Facing.Left).Does(Ep3Cast.ReadsOn);
        bookseller.Talks("ACT_BOOKSELLER", "ep3_bookseller");
        bookseller.AcceptsItems("CMB_BOOKSELLER", ("INV_VIOLIN", "VIOLIN_WITH_BOOKSELLER"), ("INV_SOUNDMAP", "MAP_WITH_BOOKSELLER"));
        Hang(1770, 750, PlankDoor().Sized(DoorSize)).UsedFrom(1660, 790).LeadsTo<ep3_bookstoreTreeRoom>(PlankDoor(open: true).Sized(DoorSize));

        // the shelf is seen from outside the area; the books are read from within it, and stand low enough for his lamp
        Paste(285, 750, Stacks(520, 7, 3).Muted(), .1f);
        Spot("30,200 540,200 540,740 30,740")
            .UsedFrom(600, 790)
            .Hotspot("INT_BOOK_SHELF", new StepUpToShelf_Component { BeforeIt = Point(430, 790) })
            .NotSaved();
        Area("trigger_left_side", 260, 520, new ep3_bookstoreLectureRoom_trigger_left_side_Component());
        for (var number = 1; number <= 5; number++)
            SecretBook(number, 20 + number * 90, number % 2 == 0 ? 628 : 518);

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_bookstoreLectureRoom_Component { Spawpoints = Spawns });
    }

    void Nave()
    {
        Bays("1060,500 1060,260 ~1100,170 ~1200,130 ~1300,170 1340,260 1340,500", 780, 5, .98f, .6f, rib: 30);
        Paving(Ground.Boards, "1060,500 1340,500 1640,780 760,780", .92f, .66f);
        foreach (var foot in new[] { "1060,500 780,770", "1340,500 1640,770" })
        {
            var wall = WallAlong(foot, 880, .9f, .66f);
            var shelves = Slanted(wall, .5f, 0, Stacks(wall.Length / 1.6f, 5, foot.Length).Muted().Sized(1.6f));
            Hang(wall.Foot(.5f).X, wall.Foot(.5f).Y, shelves).Tone(.4f);
        }
        Paste(1200, 506, Ep3Bookstore.Lectern(), .2f, .4f);
        foreach (var (row, place) in Rank("1200,560 1200,730", 4).Index())
        {
            var chairs = new Cut().Pair(new Cut().Put(Ep3Bookstore.KeptChair(), 150).Put(Ep3Bookstore.KeptChair(), 290));
            Paste(place.X - row * 10, place.Y, chairs, .3f - row * .09f, Picture.SizeAt(place.Y) * .9f);
        }
    }

    /// <summary>The book is always seen; what can be touched of it comes and goes with the area.</summary>
    void SecretBook(int number, float x, float y)
    {
        var read = new ep3_bookstoreLectureRoom_book_secret_Component
        {
            SENTENCE = $"SECRET_BOOK_{number}_DESC",
            FLAG = $"SECRET_BOOK_{number}",
            DoLookAt = true,
        };
        Paste(x, y, Ep3Bookstore.Spine(number), .1f, .9f);
        Paste(x, y, Ep3Bookstore.Spine(number), .1f, .9f)
            .UsedFrom(x + (number < 4 ? 100 : -100), 770)
            .Hotspot($"INT_BOOK_SECRET_{number}", read)
            .Hidden()
            .NotSaved();
    }
}
