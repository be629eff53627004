namespace Lantern.Rooms;

/// <summary>"The Other Door": the bed, the rows that empty, two men on a hill before dawn; and under them all, the morning.</summary>
public sealed class ep8_gameEnding2 : EndingRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Plate("morning", Moods.Afterglow, Knoll());
        Plate("GFX_FINAL_VARAZA_IMAGE_4", Moods.Moonlight, Knoll());
        Plate("GFX_FINAL_VARAZA_IMAGE_3", Moods.Moonlight, new Cut().Put(People.Varaza.Draw(Pose.Idle), 80).Put(People.Zizuvuraz.Draw(Pose.Idle), -80));
        Plate("GFX_FINAL_VARAZA_IMAGE_2", Moods.Night, new Cut().Put(Seats()).Put(FlyingCrow(), 200, 330));
        Plate("GFX_FINAL_VARAZA_IMAGE_1", Moods.Tallow, Ep8Stagecraft.ChildInBed(), 2);
        Runs(new ep8_room_gameEnding2_Component { Text = Typewriter() });
    }
}
