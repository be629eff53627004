namespace Lantern.Rooms;

/// <summary>The door of the safe in raking lamplight: green enamel and brass, and three digits, each under its sign and over its button.</summary>
public sealed class ep4_safebox : CloseUp
{
    SceneObject[] digits = [];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep4UpstairsMoods.Enamel;
        Backlight(760, 300, 1300, .3f);
        Door();

        // Eye, flame and bird, as they stand in the sky.
        Slot(1, sign: 0);
        Slot(2, sign: 3);
        Slot(3, sign: 1);

        // After all papers, or each digit would take a piece of them along.
        digits = [.. Enumerable.Range(1, 9).Select(digit => Model(Digit(digit)).Object)];

        Runs(
            WithDigits(
                new ep4_room_safebox_Component
                {
                    GFX1 = Wheel(1),
                    GFX2 = Wheel(2),
                    GFX3 = Wheel(3),
                }
            )
        );
        Handle();
        WayBack<ep4_tower>();
    }

    void Door()
    {
        Mass(.6f, "300,60 1640,60 1640,1020 300,1020", low: .36f);
        Paste(970, 540, new Cut().Repeat(60, (cut, i) => cut.Put(new Cut().Ring(190, 0, 260, 1.6f), turn: i * 6)), .58f);
        Ray("300,60 900,60 1640,760 1640,1020 1000,1020 300,420", .3f, 0, warm: true);
        Murk(820, 400, 1250, .7f);
        Frame(.1f, 1090, "320,1000 320,150 ~342,102 390,80 1550,80 ~1598,102 1620,150 1620,1000", gilt: true);
        Paste(
            970,
            540,
            new Cut().Repeat(18, (cut, i) => cut.Body.Oval(i % 2 * 1440 - 720, i / 2 * 110 - 440, 13).Slit.Oval(i % 2 * 1440 - 724, i / 2 * 110 - 436, 4)),
            .3f
        );
        foreach (var y in new[] { 380, 900 })
            Paste(
                1640,
                y,
                new Cut()
                    .Flame.Box(-28, 0, 56, 170, 14)
                    .Oval(0, 182, 14)
                    .Oval(0, -12, 14)
                    .Shade.Box(4, 0, 24, 170, 10)
                    .Box(-28, 54, 56, 5)
                    .Box(-28, 112, 56, 5),
                .1f
            );
    }

    /// <summary>It gives way by itself when the digits are right.</summary>
    void Handle()
    {
        var bar = new Cut()
            .Pair(new Cut().Flame.Taper(26, 14, "0,0 190,0").Oval(200, 0, 24))
            .Flame.Oval(0, 0, 54)
            .Shade.Ring(0, 0, 36, 8)
            .Box(-200, -12, 400, 10);
        var handle = Hang(970, 870, bar, "gfx_safeHandle").Tone(.1f);
        handle.State("Turns", .9f, [handle.Cue.Turns(time => -34 * Easing.Between(time, .1f, .7f))]);
        Spot("750,800 1190,800 1190,920 750,920").Hotspot("INT_SAFE_HANDLE").Highlights(handle);
    }

    static Cut Digit(int digit) =>
        new Cut().Pale.Box(-80, -50, 160, 200, 10).Shade.Box(-80, 126, 160, 24).Box(-80, -50, 160, 16).Put(Lettering($"{digit}", 160, dark: true), 0, -6);

    static int SlotX(int number) => 370 + number * 300;

    void Slot(int number, int sign)
    {
        var x = SlotX(number);
        Paste(x, 770, new Cut().Flame.Box(-118, 0, 236, 620, 118).Body.Box(-110, 8, 220, 604, 110).Flame.Box(-90, 220, 180, 220, 16), .1f);
        Paste(x, 250, Carvings.OldSign(sign), .92f, 1.25f);
    }

    ObjectBuilder Wheel(int number)
    {
        var x = SlotX(number);
        var display = Hang(x, 490, Digit(1), $"gfx_button{number}");
        Hang(x, 655, new Cut().Oval(0, 0, 64).Flame.Oval(0, 0, 58).Accent.Oval(0, 0, 44).Pale.Line(4, "-28,10 ~-20,24 -6,31"))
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
