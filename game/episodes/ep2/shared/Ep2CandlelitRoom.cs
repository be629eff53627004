namespace Lantern.Rooms;

/// <summary>A place where the light stands low, so that people's shadows climb the wall.</summary>
public abstract class Ep2CandlelitRoom : RoomScene
{
    /// <param name="foot">The line on which the shadow stands.</param>
    protected ObjectBuilder ShadowOnWall(string character, float lampX, float foot, float growth, float depth = .5f) =>
        Point(lampX, foot)
            .With(new SpriteRenderer { SortingLayer = SortingLayers.Background, Color = new(0, 0, 0, depth) })
            .With(
                new WallShadow
                {
                    CharacterName = character,
                    Growth = growth,
                    LampX = ToWorld(new SkiaSharp.SKPoint(lampX, foot)).X,
                }
            );
}
