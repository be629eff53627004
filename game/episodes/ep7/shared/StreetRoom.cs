namespace Lantern.Rooms;

/// <summary>A place in the village, where people are small under the sky.</summary>
public abstract class StreetRoom : VillageRoom
{
    /// <summary>A near view keeps its own size and tones, however deep the room is.</summary>
    protected ObjectBuilder Large(ObjectBuilder view) => view.TrueSize().Tone(.08f);

    /// <summary>A house that leans over the street; with a size below 0 it stands on the right.</summary>
    protected void Overhang(float x, float y, int storeys, int lit, float tone, float size) =>
        Paste(x, y, new Cut().Put(Tenement(storeys, (int)x, lit).Leaning(.05f).Unlit(), flip: size < 0), tone, MathF.Abs(size));

    protected void Sun(float x, float y, float radius)
    {
        Gleam(x, y, radius * 9, radius * 6, .7f);
        Paste(x, y, new Cut().Tone(1).Oval(0, 0, radius), 1);
    }

    /// <summary>Planks on piles across the whole picture, from their far edge to their near one.</summary>
    protected void Boardwalk(float far, float near, float water)
    {
        for (var x = 60; x < Picture.Width; x += 190 + x % 47)
        {
            Shadow($"{x - 9},{water} {x + 11},{water} {x + 4},{water + 40} {x + 9},{water + 80} {x - 8},{water + 50}", .45f);
            Paste(x, water, new Cut().Box(-10, 0, 20, water - near), .03f);
        }
        Paving(Ground.Boards, $"-9,{far} {Picture.Width + 9},{far} {Picture.Width + 9},{near} -9,{near}", .4f, .22f);
        Mass(.03f, $"-9,{near} {Picture.Width + 9},{near} {Picture.Width + 9},{near + 16} -9,{near + 16}");
    }
}
