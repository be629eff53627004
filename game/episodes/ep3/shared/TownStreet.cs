namespace Lantern.Rooms;

/// <summary>A street of the town in episode 3.</summary>
public abstract class TownStreet : RoomScene
{
    /// <summary>How far the street goes on outside the picture, for those who leave it on foot.</summary>
    protected const int Offstage = 170;

    /// <summary>The far edge of the floor that is walked on.</summary>
    protected float Kerb => Picture.WallFoot + 16;

    /// <summary>The floor runs out of the picture on both sides; <see cref="EndOfStreet"/> keeps the player in.</summary>
    /// <param name="recess">Corners of the floor's far edge, from left to right, where it goes into the houses.</param>
    protected void WalkOffstage(string recess = "") =>
        Walk = $"{-Offstage},{Kerb} {recess} {Picture.Width + Offstage},{Kerb} {Picture.Width + Offstage},835 {-Offstage},835";

    /// <summary>Keeps the player out of the corner house, before which nobody would see him.</summary>
    protected ObjectBuilder EndOfStreet(string name, bool left)
    {
        const int corner = 110;
        var (from, to) = left ? (-Offstage - 20, corner) : (Picture.Width - corner, Picture.Width + Offstage + 20);
        return Obstacle(name, $"{from},600 {to},600 {to},860 {from},860").NotSaved();
    }

    /// <summary>A near, black house at one end of the street. With a name it is the same house before the people, shown while somebody walks off behind it.</summary>
    protected void Corner(bool left, string name = "")
    {
        var house = Hang(left ? 50 : Picture.Width - 50, 900, new Cut().Put(Tenement(2, 3, 0, 300).Silhouette(), flip: !left), name).TrueSize(.8f).Tone(.02f);
        if (name != "")
            house.OverPeople().Hidden().NotSaved();
    }

    /// <summary>A house that leans over the street from the left, or with a size below 0 from the right.</summary>
    protected void Wing(float x, float y, int lit, float tone, float size) =>
        Paste(x, y, new Cut().Put(Tenement(2, (int)x, lit).Leaning(.04f), flip: size < 0), tone, MathF.Abs(size));

    /// <summary>Far houses shoulder to shoulder, on a slope from one place to another.</summary>
    protected void Roofs(float x, float y, float toX, float toY, float tone, float size, float cellar = 1200)
    {
        var random = new Random((int)(x + y));
        for (var at = x; at < toX; at += 270 * size)
        {
            var house = House(300, random.Next(420, 720), random.Next(99), random.Next(3) == 0 ? 1 << random.Next(2) : 0, (Roof)random.Next(3));
            var ground = float.Lerp(y, toY, (at - x) / (toX - x));
            Paste(at, ground, house.Unlit().Body.Box(-150, -cellar, 300, cellar + 4), tone, size);
        }
    }

    protected void Cobbles(float far, float near) =>
        Paving(Ground.Cobbles, $"0,{Picture.WallFoot} {Picture.Width},{Picture.WallFoot} {Picture.Width},1080 0,1080", far, near);

    /// <summary>The man in black, hidden until the room's graph has a use for him.</summary>
    protected ObjectBuilder WaitingMan(float x, float y, CharacterTemplate man, Facing to, string name) =>
        Person(x, y, man, to, name: name).Flat().Hidden().NotSaved();

    /// <summary>A strip across the street that the room's graph arms together with him.</summary>
    protected ObjectBuilder Sighting(string name, float x, GraphComponent graph) => Area(name, x, 60, graph).Hidden().NotSaved();

    protected static ep3_door_no_way_Component NoWay(params string[] phrases) => new() { SentenceList = [.. phrases] };

    /// <summary>For a way that has no lock to rattle: it is bricked up, painted on, or gone.</summary>
    protected static ep3_door_no_way_Component BlindWay(string phrase) => new() { SentenceList = [phrase], PLAY_SFX = false };
}
