namespace Lantern.Rooms;

/// <summary>A nave with the tide in it: a ship sails through the air towards the door, and the pastor stands black before an anchor of green glass.</summary>
public sealed class ep6_church : RoomScene
{
    const float WaterLine = 690;

    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Depth(back: 650, far: .6f, near: .7f, tone: .06f);
        Backlight(1400, 330, 1300, .16f);
        PaintNave();
        LitWay<ep6_square>(170, 652, Lancet(220, 540));
        Paste(720, 400, Ship(lit: false), .04f, .48f);
        Spot("450,300 600,90 860,90 920,300 880,400 560,400").UsedFrom(1110, 672).Hotspot("INT_CHURCH_SHIP");
        Paste(720, 652, new Cut().Repeat(6, (row, i) => row.Put(Ep6Chapel.Pew(Math.Max(0, i - 1)), i * 190 - 475)), .2f, .54f)
            .UsedFrom(1110, 672)
            .Hotspot("INT_CHURCH_PEW");
        Stand(1590, Ep6Chapel.Register()).UsedFrom(1686, 676).Hotspot("INT_CHURCH_REGISTER");
        Water(WaterLine);
        InWater("Zizuvuraz", WaterLine);
        InWater("GFX_PASTOR", WaterLine);

        // he is addressed from the left, and turns
        var pastor = Bystander(1400, 658, Ep6Cast.Pastor, name: "GFX_PASTOR").Does(Ep6Cast.AddsUp).Flat().UsedFrom(1250, 670);
        pastor.Talks("ACT_PASTOR", "ep6_pastor", new ep6_church_actor_pastor_Component());
        pastor.AcceptsItems(
            "CMB_PASTOR",
            ("INV_HALF2", "PASTOR_MEDAL"),
            ("INV_LOVERNECKLACE", "PASTOR_NECKLACE"),
            ("INV_ORNAMENT", "TOKEN_WITH_PASTOR"),
            ("INV_RUSTYBRONZEBELL", "BELL_WITH_PASTOR"),
            ("INV_TELESCOPE", "TELESCOPE_WITH_PASTOR"),
            ("INV_HALF1", "PASTOR_MEDAL")
        );
        Spawn<ep6_map>(1250, 670);
        Walk = "120,656 1700,656 1700,684 120,684";
        Runs(new ep6_room_church_Component { SpawnPoints = Spawns });
    }

    void PaintNave()
    {
        Mass(.16f, "-9,-9 1929,-9 1929,650 -9,650", low: .3f, Cover.Stone);
        Arch(720, 360, 20, .66f, .6f);
        for (var ring = 0; ring < 4; ring++)
            Arch(1430, 340 - ring * 36, -30 + ring * 34, .26f + ring * .11f, .46f + ring * .13f);
        Paste(1430, 206, new Cut().Tone(1).Oval(0, 0, 124), 1);
        Paste(1430, 206, Ep6Chapel.AnchorWindow(124), .14f);
        Ray("1380,96 1440,328 620,650 300,330", .3f, .1f);
        foreach (var y in new[] { 520, 566, 604 })
            Shadow($"{2200 - y * 3},650 ~{2500 - y * 3},{y + 20} ~1400,{y} 1929,{y - 14} 1929,650", .14f);
        Paste(720, 0, new Cut().Line(2, "-150,0 -150,-350").Line(2, "170,0 170,-350"), .06f);
        Mass(.5f, "-9,650 1929,650 1929,690 -9,690", low: .3f);
        Murk(1120, 420, 1400, .6f);
    }

    void Arch(float x, float half, float top, float tone, float low) =>
        Mass(
            tone,
            $"{x - half},650 {x - half},{top + half} ~{x - half * .7f},{top + half * .3f} ~{x},{top} ~{x + half * .7f},{top + half * .3f} {x + half},{top + half} {x + half},650",
            low
        );
}
