/*
 * Moves one person about a bare world and checks what reacts to the position: a shadow bound to an
 * area and a trigger line. The constructor loads the person and a room, and each test then places
 * the thing that watches.
 */
namespace Lantern.Tests;

/// <summary>What watches where the player stands.</summary>
public sealed class PlayerPositionTests
{
    readonly SceneObject person;

    public PlayerPositionTests()
    {
        TestWorld.Open();
        person = SecondSeasonCast.zizuvuraz.Make();
        World.Current.Load(person);
        NodeFixtures.Place("room", new Room());
    }

    [Fact]
    public void A_fixed_shadow_is_there_only_in_its_area()
    {
        // The area is a square from x 1 to 3, so x 0 lies outside and x 2 inside. Outside, the
        // sheet must be wholly transparent; inside, a ShadowAlfa of 0 has to give .5, while .8 is
        // taken as it is.
        var (sheet, area) = (ShadowQuad.NewSheet(), new PolygonCollider { Points = [new(1, -1), new(3, -1), new(3, 1), new(1, 1)] });
        NodeFixtures.Place("area", area);
        var shadow = new CharacterShadowFixedVertices { CharacterName = "Zizuvuraz", CastingShadowArea = area };
        NodeFixtures.Place("shadow", sheet, shadow);
        Assert.Equal([0, .5f, .8f], [AlphaAt(0, 0), AlphaAt(2, 0), AlphaAt(2, .8f)]);

        float AlphaAt(float x, float alpha)
        {
            (person.Position, shadow.ShadowAlfa) = (new(x, 0, 0), alpha);
            World.Current.Frame();
            return sheet.Material.Color.A;
        }
    }

    [Fact]
    public void Who_crosses_the_line_is_noticed_once()
    {
        var heard = 0;
        NodeFixtures.Place("listener", new StdCustomEvent()).Get<StdCustomEvent>()!.OnCustomEvent += (_, _) => heard++;
        new Act_SetPlayerCharacter().In("Zizuvuraz", null);
        NodeFixtures.Place("line", new EdgeCollider { IsTrigger = true, Points = [new(2, 1), new(2, -1)] }, new EP6AlbinoTooClose());
        // The line stands at x 2, so 2.1 is the first crossing. The count is a running total that
        // is not reset, which is why going back and crossing again must leave it at 1.
        Assert.Equal([0, 1, 1, 1], new[] { 1.9f, 2.1f, 1.9f, 2.1f }.Select(HeardAt));

        int HeardAt(float x)
        {
            person.Position = new(x, 0, 0);
            World.Current.Run(.1f);
            return heard;
        }
    }
}
