using static Lantern.Art.Ep6Underground;

namespace Lantern.Rooms;

// The four rooms where he can go no farther. In each, somebody who came before him has been looked after.
partial class ep6_maze
{
    /// <summary>A scallop as tall as the cave stands open on the water.</summary>
    void PaintShell(float x)
    {
        Mass(.1f, $"-9,-9 1929,-9 1929,{Foot} -9,{Foot}", low: .3f);
        Gleam(x, 420, 1500, 1100, .4f);
        Paste(x, 600, Ep6Mistaken.ShellLid(), 1);
        Paste(x, 600, Ep6Mistaken.ShellLid(), .74f, .76f);
        Paste(x, 600, Ep6Mistaken.ShellLid(), .44f, .52f);
        Mass(.03f, Grotto(900, 940, 0, Foot, 13), low: .14f);
        Paste(x + 640, Foot, Stalagmites(260, 300, 5), .1f);
        PaintFloor(Ground.Plain, x, 320);
        FloorMaterial = "FS_STONE";
    }

    /// <summary>A king's red canopy over a bed that is too short.</summary>
    void PaintBedchamber(float x)
    {
        Mass(.08f, $"-9,-9 1929,-9 1929,{Foot} -9,{Foot}", low: .34f);
        Paste(960, Foot, Bricks(1940, 640, 15), .2f);
        Mass(
            .6f,
            $"{x},130 {x + 70},190 {x + 205},325 {x + 390},412 {x + 410},{Foot} {x - 410},{Foot} {x - 390},412 {x - 205},325 {x - 70},190",
            low: .98f,
            Cover.Stripes
        );
        PaintFloor(Ground.Tiles, x, 380);
        Paste(x, Foot + 4, Ep6Mistaken.Canopy(), .1f, .92f);
        PaintJoists();
    }

    /// <summary>A tea party in a low round of light, under a chalk drawing that reaches the roof.</summary>
    void PaintNursery(float x)
    {
        Mass(.12f, $"-9,-9 1929,-9 1929,{Foot} -9,{Foot}", low: .44f);
        Paste(960, Foot, Bricks(1940, 640, 20), .24f);
        Gleam(x + 200, 560, 1100, 760, .55f, warm: true);
        Paving(Ground.Boards, $"-9,{Foot} 1929,{Foot} 1929,1080 -9,1080", .56f, .14f);
        Murk(x, 460, 1400, .7f);
        Gleam(x, 680, 1100, 200, .8f, warm: true);
        Paste(x - 200, 620, Ep6Mistaken.ChalkFriends(), .3f, 1.02f);
        Paste(x + 360, Foot + 4, Chair().Leaning(-.04f), .03f, 1.9f).Flip();
        PaintJoists();
    }

    /// <summary>The glory of some last act: rays, and banks of cloud on either hand.</summary>
    void PaintGlory(float x)
    {
        Mass(.5f, $"-9,-9 1929,-9 1929,{Foot} -9,{Foot}", low: .62f);
        Paste(x, 250, new Cut().Repeat(18, (cut, i) => cut.Put(new Cut().Shape("0,0 -110,1200 110,1200"), turn: i * 20)), .78f);
        Gleam(x, 250, 900, 800, 1);
        for (var bank = 0; bank < 3; bank++)
        {
            var (half, y) = (400 + bank * 130, 540 + bank * 40);
            var rim =
                $"{x - half - 120},-60 ~{x - half - 60},300 ~{x - half + 90},{y - 40} ~{x},{y + 30} ~{x + half - 90},{y - 40} ~{x + half + 60},300 {x + half + 120},-60";
            Billows(.5f - bank * .2f, $"-90,-60 {rim} 2000,-60 2000,760 -90,760", low: .56f - bank * .16f, puff: 50 + bank * 10);
        }
        Paving(Ground.Boards, $"-9,{Foot} 1929,{Foot} 1929,1080 -9,1080", .44f, .1f);
        Gleam(x, 690, 1100, 200, .7f);
        Murk(x, 400, 1500, .5f);
        PaintJoists();
    }
}
