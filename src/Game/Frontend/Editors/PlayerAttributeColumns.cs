using System.Globalization;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>How the editors show one attribute of a player in a table.</summary>
public static class PlayerAttributeColumns
{
    extension(PlayerAttribute attribute)
    {
        public float ColumnWidth => attribute.Id switch
        {
            FIRST or LAST => 160,
            SALARY => 136,
            HEIGHT => 72,
            _ => 56,
        };

        public Align ColumnAlign => attribute.Id is FIRST or LAST ? Align.Left : attribute.Id == SALARY ? Align.Right : Align.Center;

        public string Format(PlayerCharacteristics player) => attribute.Id switch
        {
            HEIGHT => player.GetFormattedHeight(),
            SALARY => PlayerEditor2018.FormatDollarAmount(player.GetSalary().ToString(CultureInfo.InvariantCulture)),
            _ => player.GetCharacteristicByAttributeIndex((int)attribute.Id) ?? "",
        };

        /// <summary>The text in this attribute's column.</summary>
        public Label AddCell(Layout column, TextStyle style, string text = "")
        {
            var inset = attribute.ColumnAlign == Align.Center ? 2 : 16;
            return column.Text(inset, column.Height / 2, attribute.ColumnWidth - 2 * inset, text, style, attribute.ColumnAlign);
        }
    }
}
