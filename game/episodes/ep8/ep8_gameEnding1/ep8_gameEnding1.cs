namespace Lantern.Rooms;

/// <summary>"Curtain": the reader, the way out between the rows, a house on a hill, a desk with crows at the window; then only the dark.</summary>
public sealed class ep8_gameEnding1 : EndingRoom
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_5", Moods.Night, Ep8Stagecraft.Audience(2));
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_4", Moods.Night, new Cut().Put(Desk(), 160).Put(People.Zizuvuraz.Draw(Pose.Seated), -120).Put(Crow(), 300, 170));
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_3", Moods.Dust, Manor(), 1);
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_2", Moods.Velvet, Ep8Stagecraft.Audience());
        Plate("GFX_FINAL_ZIZUVURAZ_IMAGE_1", Moods.Plush, People.Varaza.Draw(Pose.Reading));
        Runs(new ep8_room_gameEnding1_Component { Text = Typewriter() });
    }
}
