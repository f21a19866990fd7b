using System.Globalization;

namespace ZentrikFootball;

// The toggles, and what they put on the model.
public sealed partial class UniformEditor
{
    const int MaxJerseyNumber = 99;

    static readonly string[] sampleNames = ["HALLORAN", "OKAFOR", "BRANDT", "VILLAREAL", "STROUD"];

    public Toggle letterOutlineTog = null!, numOuterOutlineTog = null!, numInnerOutlineTog = null!;
    public Toggle sleeveNumbersTog = null!, shoulderNumbersTog = null!, randomName = null!, randomNumber = null!;
    public Toggle armSleevesTog = null!, armBandTog = null!, visorTog = null!, chromeHelmetTog = null!, matteHelmetTog = null!;
    public TextField inputName = null!, inputNumber = null!;

    /// <summary>The number on the jersey as it was last composed.</summary>
    public int ShownNumber { get; private set; }

    public void ApplyJersey()
    {
        var random = SceneObject.World.EffectsRandom;
        ShownNumber = !randomNumber.Value && int.TryParse(inputNumber.Value, CultureInfo.InvariantCulture, out var typed)
            ? Math.Clamp(typed, 0, MaxJerseyNumber)
            : random.Between(1, MaxJerseyNumber);
        var name = randomName.Value ? random.Pick(sampleNames) : inputName.Value;
        var config = CreateUniformConfigFromCurrentSettings();
        uniformManager.SetJerseyTexture(UniformWriter.Shared.CreateJersey(currentUniformSet, config, currentJerseyIndex, name,
            ShownNumber));
        ToggleArmBands(false);
        ToggleArmSleeves(false);
        ToggleVisor(false);
    }

    /// <summary>Bands and sleeves are never shown together.</summary>
    public void ToggleArmBands(bool forceShow)
    {
        if (!forceShow && !armBandTog.Value)
        {
            uniformManager.HideArmBands();
            return;
        }
        uniformManager.ShowArmBands(ColorOf(ColorEditor.ArmBands));
        uniformManager.HideArmSleeves();
        if (!forceShow)
            armSleevesTog.Value = false;
    }

    /// <inheritdoc cref="ToggleArmBands"/>
    public void ToggleArmSleeves(bool forceShow)
    {
        if (!forceShow && !armSleevesTog.Value)
        {
            uniformManager.HideArmSleeves();
            return;
        }
        uniformManager.ShowArmSleeves(ColorOf(ColorEditor.Sleeves));
        uniformManager.HideArmBands();
        if (!forceShow)
            armBandTog.Value = false;
    }

    public void ToggleVisor(bool forceShow)
    {
        if (forceShow || visorTog.Value)
            uniformManager.ShowHelmetVisor(ColorOf(ColorEditor.Visor));
        else
            uniformManager.HideHelmetVisor();
    }

    /// <summary>There is an inner outline only inside an outer one.</summary>
    public void ToggleNumOuterOutline()
    {
        numInnerOutlineTog.Value &= numOuterOutlineTog.Value;
        ApplyJersey();
    }

    /// <inheritdoc cref="ToggleNumOuterOutline"/>
    public void ToggleNumInnerOutline()
    {
        numOuterOutlineTog.Value |= numInnerOutlineTog.Value;
        ApplyJersey();
    }

    public void ToggleChromeHelmet()
    {
        matteHelmetTog.Value &= !chromeHelmetTog.Value;
        ApplyHelmetFinish();
    }

    public void ToggleMatteHelmet()
    {
        chromeHelmetTog.Value &= !matteHelmetTog.Value;
        ApplyHelmetFinish();
    }

    public void UnrandomName() => Unrandom(randomName, inputName);

    public void UnrandomNumber() => Unrandom(randomNumber, inputNumber);

    public void RandomizeName() => Randomize(inputName);

    public void RandomizeNumber() => Randomize(inputNumber);

    void Unrandom(Toggle random, TextField input)
    {
        random.Value = input.Value.Length == 0;
        ApplyJersey();
    }

    void Randomize(TextField input)
    {
        input.Value = "";
        ApplyJersey();
    }

    void ApplyHelmetFinish() => uniformManager.SetHelmetType(chromeHelmetTog.Value, matteHelmetTog.Value);

    /// <summary>Sleeves, bands and visor are no part of a uniform, so their toggles keep their state.</summary>
    void ShowSettings(UniformConfig config)
    {
        SetNumberFont(config.GetNumberFontType());
        SetLetterFont(config.GetLetterFontType());
        SetColor(ColorEditor.NumberFill, config.GetNumberFillColor());
        SetColor(ColorEditor.NameFill, config.GetLetterFillColor());
        SetColor(ColorEditor.Sleeves, config.GetArmSleevesColor());
        SetColor(ColorEditor.ArmBands, config.GetArmBandColor());
        SetColor(ColorEditor.Visor, config.GetHelmetVisorColor());

        numOuterOutlineTog.Value = config.JerseyHasNumberOutline1();
        numInnerOutlineTog.Value = config.JerseyHasNumberOutline2();
        letterOutlineTog.Value = config.JerseyHasLetterOutline();
        if (numOuterOutlineTog.Value)
            SetColor(ColorEditor.NumberOuterOutline, config.GetNumberOutlineColor1());
        if (numInnerOutlineTog.Value)
            SetColor(ColorEditor.NumberInnerOutline, config.GetNumberOutlineColor2());
        if (letterOutlineTog.Value)
            SetColor(ColorEditor.NameOutline, config.GetLetterOutlineColor());

        sleeveNumbersTog.Value = config.JerseyHasSleeveNumbers();
        shoulderNumbersTog.Value = config.JerseyHasShoulderNumbers();
        chromeHelmetTog.Value = config.HelmetIsChrome();
        matteHelmetTog.Value = config.HelmetIsMatte();
        ApplyHelmetFinish();
    }

    UniformConfig CreateUniformConfigFromCurrentSettings()
    {
        var config = new UniformConfig { HelmetName = helmet.name.Text, JerseyName = jersey.name.Text, PantName = pants.name.Text };
        WriteSettings(config);
        return config;
    }

    /// <summary>Everything but the names of the pieces.</summary>
    void WriteSettings(UniformConfig config)
    {
        config.SetHelmetType(chromeHelmetTog.Value, matteHelmetTog.Value);
        config.SetJerseyHasShoulderNumbers(shoulderNumbersTog.Value);
        config.SetJerseyHasSleeveNumbers(sleeveNumbersTog.Value);
        config.SetLetterFontType((int)letterFont);
        config.SetNumberFontType((int)numberFont);
        config.SetNumberFillColor(ColorOf(ColorEditor.NumberFill));
        config.SetNumberOutlineColor1(numOuterOutlineTog.Value, ColorOf(ColorEditor.NumberOuterOutline));
        config.SetNumberOutlineColor2(numInnerOutlineTog.Value, ColorOf(ColorEditor.NumberInnerOutline));
        config.SetLetterOutlineColor(letterOutlineTog.Value, ColorOf(ColorEditor.NameOutline));
        config.SetLetterFillColor(ColorOf(ColorEditor.NameFill));
        config.SetArmSleevesColor(ColorOf(ColorEditor.Sleeves));
        config.SetArmBandColor(ColorOf(ColorEditor.ArmBands));
        config.SetHelmetVisorColor(ColorOf(ColorEditor.Visor));
    }
}
