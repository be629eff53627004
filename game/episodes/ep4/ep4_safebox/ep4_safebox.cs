namespace Lantern.Rooms;

/// <summary>The door of the safe from close by: three digits, each under its sign and over its button.</summary>
public sealed class ep4_safebox : CloseUp
{
    SceneObject[] digits = [];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(960, 420, 1100, .7f);
        Paste(960, 900, new Cut().Box(-520, 0, 1040, 780, 30).Lift.Box(-480, 40, 960, 700, 16), .2f);
        digits = [.. Enumerable.Range(1, 9).Select(digit => Model(Digit(digit)).Object)];

        // Eye, flame and bird, as they stand in the sky.
        Runs(
            WithDigits(
                new ep4_room_safebox_Component
                {
                    GFX1 = Wheel(1, sign: 0),
                    GFX2 = Wheel(2, sign: 3),
                    GFX3 = Wheel(3, sign: 1),
                }
            )
        );
        WayBack<ep4_tower>();
    }

    static Cut Digit(int digit) => new Cut().Deep.Box(-80, -50, 160, 200, 10).Put(Carvings.Gilt($"{digit}", 150));

    ObjectBuilder Wheel(int number, int sign)
    {
        var x = 400 + number * 280;
        Paste(x, 240, Carvings.OldSign(sign), .75f);
        var display = Hang(x, 470, Digit(1), $"gfx_button{number}");
        Hang(x, 680, new Cut().Flame.Oval(0, 0, 56).Deep.Ring(0, 0, 40, 5))
            .Hotspot(
                $"INT_SAFEBOX_BUTTON{number}",
                WithDigits(new ep4_safebox_button_react_Component { buttonFlag = $"SAFEBOX_OUTPUT{number}", GFX = display })
            );
        return display;
    }

    GraphComponent WithDigits(GraphComponent component)
    {
        var graph = (SafeboxGraph)component.Graph;
        (graph.Sprite_1, graph.Sprite_2, graph.Sprite_3) = (digits[0], digits[1], digits[2]);
        (graph.Sprite_4, graph.Sprite_5, graph.Sprite_6) = (digits[3], digits[4], digits[5]);
        (graph.Sprite_7, graph.Sprite_8, graph.Sprite_9) = (digits[6], digits[7], digits[8]);
        return component;
    }
}
