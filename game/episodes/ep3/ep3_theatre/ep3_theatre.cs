namespace Lantern.Rooms;

/// <summary>A small man in the aisle of a vast blue house: tiers of empty boxes, a feather on every seat, and far off the red curtain.</summary>
public sealed class ep3_theatre : RoomScene
{
    const int Aisle = 1140;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Depth(back: 570, far: .26f, near: .66f, vanishing: Aisle, tone: .2f);
        Backlight(Aisle, 420, 1200, .5f);
        Paving(Ground.Boards, "0,570 1920,570 1920,1080 0,1080", .8f, .3f);
        Tiers("800,590 -200,800");
        Tiers("1480,590 2100,800");
        Murk(Aisle, 380, 1100, .92f);
        Proscenium();
        Ray($"{Aisle - 50},590 {Aisle + 50},590 {Aisle + 190},1000 {Aisle - 400},1000", .8f, .3f, warm: true);
        Stalls();
        Murk(Aisle, 560, 1400, .6f);
        Walk = $"{Aisle - 30},572 {Aisle + 30},572 {Aisle + 60},835 {Aisle - 220},835";

        Spawn<ep3_theatreCorridor>(Aisle - 10, 826, UpRight);
        Spot("100,660 960,620 840,830 100,830").UsedFrom(Aisle - 30, 790).Hotspot("INT_THEATRE_SEATS");
        Spot($"{Aisle - 200},200 {Aisle + 200},200 {Aisle + 200},590 {Aisle - 200},590").UsedFrom(Aisle, 578).LeadsTo<ep3_theatreStage>();
        Particles(Aisle, 360, Weather.Motes(900, 600));

        Runs(new ep3_room_theatre_Component { Spawpoints = Spawns });
    }

    void Tiers(string foot)
    {
        var wall = WallAlong(foot, 2200, .4f, .2f);
        var count = (int)(wall.Length / 440);
        for (var i = 0; i < count * 4; i++)
            Hang(wall, (i % count + .5f) / count, 240 + i / count * 450, Playhouse.Loge().Sized(1.4f));
    }

    void Proscenium()
    {
        Mass(.14f, "800,-9 1480,-9 1480,590 800,590", low: .3f);
        Paste(Aisle, 110, Playhouse.HouseCurtain(560, 430), .04f);
        Mass(.96f, $"{Aisle},250 ~{Aisle + 16},430 {Aisle + 52},540 {Aisle - 52},540 ~{Aisle - 16},430");
        Gleam(Aisle, 520, 760, 520, .7f, warm: true);
        Paste(Aisle, 100, Valance(580, 70, 5), .1f);
        Paste(Aisle, 540, new Cut().Flame.Line(7, "-292,0 -292,446 292,446 292,0").Line(2, "-312,0 -312,466 312,466 312,0"), .1f);
        Paste(Aisle - 44, 62, new Cut().Put(Ep3Masks.Laughing(), turn: 16), .1f, .4f);
        Paste(Aisle + 44, 62, new Cut().Put(Ep3Masks.Weeping(), turn: -16), .1f, .4f);
        Mass(.08f, "800,540 1480,540 1480,590 800,590");
        Flight($"{Aisle - 44},540 {Aisle + 44},540", $"{Aisle - 58},594 {Aisle + 58},594", 6, .98f, .86f);
        Gleam(Aisle, 620, 1700, 200, .7f);
    }

    /// <summary>Row behind row on both sides of the aisle, darker as they come nearer.</summary>
    void Stalls()
    {
        var (left, right) = (Rank($"{Aisle - 80},630 {Aisle - 420},990", 7), Rank($"{Aisle + 80},630 {Aisle + 210},990", 7));
        for (var row = 0; row < 7; row++)
        {
            var (size, tone) = (Picture.SizeAt(left[row].Y), .74f - row * .085f);
            Paste(left[row].X, left[row].Y, Playhouse.Row(24 - row * 2), tone, size).Flip();
            Paste(right[row].X, right[row].Y, Playhouse.Row(17 - row), tone, size);
        }
    }
}
