namespace Lantern.Rooms;

/// <summary>A street of the town in episode 3.</summary>
public abstract class TownStreet : RoomScene
{
    /// <summary>How far the street goes on outside the picture, for those who leave it on foot.</summary>
    protected const int Offstage = 170;

    /// <summary>The floor runs out of the picture on both sides; <see cref="EndOfStreet"/> keeps the player in.</summary>
    /// <param name="recess">Corners of the floor's far edge, from left to right, where it goes into the houses.</param>
    protected void WalkOffstage(string recess = "") =>
        Walk = $"{-Offstage},631 {recess} {Picture.Width + Offstage},631 {Picture.Width + Offstage},835 {-Offstage},835";

    protected ObjectBuilder EndOfStreet(string name, bool left)
    {
        var (from, to) = left ? (-Offstage - 20, 36) : (Picture.Width - 36, Picture.Width + Offstage + 20);
        return Obstacle(name, $"{from},600 {to},600 {to},860 {from},860").NotSaved();
    }

    /// <summary>The corner house again, before the people: it is shown while somebody walks off behind it.</summary>
    protected ObjectBuilder Corner(string name, bool left) => Stand(left ? 20 : Picture.Width - 20, Pilaster(), name).OverPeople().Hidden().NotSaved();

    /// <summary>The man in black, hidden until the room's graph has a use for him.</summary>
    protected ObjectBuilder WaitingMan(float x, float y, CharacterTemplate man, Facing to, string name) =>
        Person(x, y, man, to, name: name).Flat().Hidden().NotSaved();

    /// <summary>A strip across the street that the room's graph arms together with him.</summary>
    protected ObjectBuilder Sighting(string name, float x, GraphComponent graph) => Area(name, x, 60, graph).TriggeredOnlyBy("Player").Hidden().NotSaved();

    protected static ep3_door_no_way_Component NoWay(params string[] phrases) => new() { SentenceList = [.. phrases] };

    /// <summary>Sky, cobbles and a row of houses.</summary>
    protected void Houses(int seed, bool night = true)
    {
        Mood = night ? Moods.Night : Moods.Noon;
        Backlight(Picture.Width / 2f, 320, 1200, .92f);
        Floor(Ground.Cobbles);
        for (var x = 180; x < Picture.Width + 200; x += 420, seed++)
            Hang(x, 620, House(390, 540 + seed % 3 * 90, seed, night ? 5 : 0)).Tone(.36f);
    }
}
