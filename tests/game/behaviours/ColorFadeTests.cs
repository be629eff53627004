namespace Lantern.Tests;

public sealed class ColorFadeTests
{
    [Fact]
    public void A_colour_fades_evenly_and_ends_exactly()
    {
        TestWorld.Open();
        var picture = new SpriteRenderer { Material = Material.ForCharacters };
        var fade = new SpriteCharacterAnim { tint = picture };
        NodeFixtures.Place("ghost", picture, fade);
        fade.UpdateMultiplyColor(Color.Black, 1);
        World.Current.Run(.4f);
        Assert.Equal(.6f, picture.Material.GetColor("_Multiplycolor").R, .03f);
        World.Current.Run(.7f);
        Assert.Equal(Color.Black, picture.Material.GetColor("_Multiplycolor"));
    }
}
