import { themed } from '#content/parts/themed';
import { CardButton } from '#parts/Cards';
import { Items } from '#parts/List';
import { CloseButton, Onlooker, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

const stamp = (isBig: boolean) => {
  const [width, height, side] = isBig ? [600, 196, 150] : [190, 190, 0];
  return (
    <node width={width} height={height} ActView12Component={{}}>
      <node name="blackGroup" width={width} height={height}>
        <Picture name={isBig ? 'specialBgImg' : 'normalBgImg'} width={width} height={height} />
        {isBig && <Picture source="shuzhi/bust_hero_25" width={160} height={186} x={-170} y={4} />}
        <Picture name="itemIcon" width={104} height={104} x={side} y={isBig ? 0 : -4} />
        <Caption name="itemNum" size={30} outline={4} align="right" x={side + 78} y={-62} anchorX={1} width={130} height={42} />
      </node>
      <Caption name="dayTxt" size={27} outline={4} y={62} width={150} height={40} />
      <Picture name="getImg" source="activity/new_ui/hub/stamp" width={130} height={56} x={side} angle={-12} />
    </node>
  );
};

export default themed('festival', (
  <node name="ActView12" width={700} height={1080}>
    <Onlooker who="hero_25" x={0} y={404} scale={1.3} />
    <Picture source="activity/new_ui/12/parcel" width={680} height={760} y={40} />
    <Items name="_list" type="grid" width={620} height={400} gap={16} y={156} align="center" item={stamp(false)} />
    <Items name="_lastDay" width={600} height={196} y={-180} item={stamp(true)} />
    <Title text="七日签到" y={500} width={300} />
    <CardButton name="_getBtn" width={320} height={100} size={42} y={-420} />
    <CloseButton x={314} y={496} />
  </node>
));
